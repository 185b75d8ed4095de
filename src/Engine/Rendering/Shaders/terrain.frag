#include "surface.glsl"

uniform sampler2D dirtTexture;
uniform sampler2D dirtDetail;
uniform sampler2D rockTexture;
uniform sampler2D rockDetail;

void main() {
    vec2 ground = vPosition.zx;
    vec4 grass = texture(mainTexture, ground * 0.35);
    vec4 dirt = texture(dirtTexture, ground * 0.30);
#ifdef LOW
    // Each texture costs a processor as much as all the rest: rock is what dirt looks like without its colour.
    float dirtShare = smoothstep(0.42, 0.58, vSurface.x + (dirt.g - grass.g) * 0.45);
    float rockShare = smoothstep(0.4, 0.6, vSurface.y + (dirt.g - grass.g) * 0.4);
    vec3 bare = mix(vec3(1.0), mix(seenDirt.rgb, seenRock.rgb, rockShare) / max(vColor.rgb, vec3(0.05)), max(dirtShare, rockShare));
    vec3 paint = mix(mix(grass.rgb, dirt.rgb, dirtShare), vec3(dirt.g * 1.05), rockShare) * bare;
    result = plain(mix(paint, vec3(1.0), vSurface.z));
#else
    vec2 wall = vec2(vPosition.z + vPosition.x * 0.3, vPosition.y * 1.3 + vPosition.x * 0.7) * 0.22;
    vec4 rock = texture(rockTexture, wall);
    // The large patches of the dirt texture break up what would else repeat.
    float patches = (texture(dirtTexture, ground * 0.021).g - 0.55) * 1.2;
    float dirtShare = smoothstep(0.42, 0.58, vSurface.x + (dirt.g - grass.g) * 0.45 + patches * 0.25);
    float rockShare = smoothstep(0.4, 0.6, vSurface.y + (rock.g - grass.g) * 0.4);
    vec3 albedo = pow(grass.rgb, vec3(2.2)) * vColor.rgb * tint.rgb * (1.0 + patches * 0.8);
    albedo = mix(albedo, pow(dirt.rgb, vec3(2.2)) * dirtTint.rgb * (1.0 + patches * 0.5), dirtShare);
    albedo = mix(albedo, pow(rock.rgb, vec3(2.2)) * rockTint.rgb, rockShare);

    albedo = soaked(albedo, vPosition.y - coverSlope.w);

    vec2 relief = mix(texture(detailTexture, ground * 0.35).xy, texture(dirtDetail, ground * 0.30).xy, dirtShare);
    relief = mix(relief, texture(rockDetail, wall).xy, rockShare) * 2.0 - 1.0;
    vec3 upright = normalize(vNormal);
    vec3 normal = normalize(upright + vec3(relief.y, 0.0, relief.x) * 0.55 * smoothstep(70.0, 10.0, vDistance));

    float covered = smoothstep(coverSlope.x, coverSlope.y, upright.y + 0.12 + (grass.g - 0.5) * 0.2 - dirtShare * 0.40) * cover.a;
    albedo = mix(albedo, cover.rgb * (1.0 + patches * 0.25), covered);
    normal = normalize(mix(normal, upright, covered * 0.55));

    vec3 light = shaded(albedo, vPosition, normal, mix(0.95, 0.7, covered), 0.0, vColor.a, sunlight(vPosition, upright));
    result = vec4(inFog(light, vPosition), vDistance);
#endif
}
