#include "surface.glsl"

#ifdef DYED
uniform mat4 dyes;
#endif

void main() {
    vec4 paint = texture(mainTexture, vUv);
#ifdef DYED
    paint = vec4((dyes * paint).rgb, 1.0);
#ifndef LOW
    paint.rgb = pow(paint.rgb, vec3(1.0 / 2.2));
#endif
#endif
#ifdef CUT
    if (paint.a * tint.a < traits.w) discard;
#endif
#ifdef LOW
    result = plain(mix(paint.rgb, vec3(1.0), vSurface.z));
    result.rgb += emission.rgb + paint.rgb * vSurface.w;
    result.a = paint.a * tint.a;
#else
    vec4 detail = texture(detailTexture, vUv);
    vec3 upright = normalize(vNormal);
#ifdef CUT
    if (!gl_FrontFacing) upright = -upright;
#endif
    vec3 albedo = pow(paint.rgb, vec3(2.2)) * vColor.rgb * tint.rgb;
    float roughness = vSurface.x * detail.z * traits.x;
    float metal = vSurface.y * detail.w * traits.y;
    vec3 normal = bent(upright, vPosition, vUv, detail.xy, traits.z);

    float covered = smoothstep(coverSlope.x, coverSlope.y, normal.y + (paint.g - 0.5) * 0.25) * cover.a * emission.w * smoothstep(0.25, 0.7, vColor.a);
    albedo = mix(albedo, cover.rgb, covered);
    roughness = mix(roughness, 0.75, covered);
    metal *= 1.0 - covered;

    vec3 light = shaded(albedo, vPosition, normal, roughness, metal, vColor.a, sunlight(vPosition, upright));
    light += albedo * vSurface.w * 6.0 + emission.rgb;
    result = vec4(inFog(light, vPosition), vDistance);
#ifdef BLENDED
    result.a = paint.a * tint.a;
#endif
#endif
}
