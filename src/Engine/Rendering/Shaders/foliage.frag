#include "surface.glsl"

uniform float softEdges;   // whether alpha turns into covered samples

void main() {
    vec4 leaf = texture(mainTexture, vUv);
#ifdef LOW
#ifdef CUT
    if (leaf.a < 0.5) discard;
#endif
    result = plain(mix(leaf.rgb, vec3(1.0), vSurface.z * 0.7));
#else
    float edge = 1.0;
#ifdef CUT
    edge = softEdges < 0.5 ? step(0.5, leaf.a) : clamp((leaf.a - 0.5) / max(fwidth(leaf.a), 0.02) + 0.5, 0.0, 1.0);
    if (edge < 0.05) discard;
#endif

    vec3 normal = normalize(vNormal);
    vec3 toEye = normalize(eye.xyz - vPosition);
    vec3 albedo = pow(leaf.rgb, vec3(2.2)) * vColor.rgb * tint.rgb;
    float occlusion = vColor.a;
#ifdef CUT
    float covered = smoothstep(coverSlope.x - 0.22, coverSlope.y - 0.10, normal.y * 0.62 + (leaf.g - 0.80) * 2.0);
#else
    // Far crowns are plain lumps without leaves: they are white on top.
    float covered = smoothstep(0.2, 0.75, normal.y + 0.15 * sin(vPosition.z * 3.0 + vPosition.y * 2.0));
#endif
    covered *= cover.a;
    albedo = mix(albedo, cover.rgb * (0.55 + 0.45 * leaf.g), covered * vSurface.w);

    float sun = sunlight(vPosition + normal * 0.05, normal);
    float facing = dot(normal, sunDirection.xyz);
    float lit = max((facing + 0.35) / 1.35, 0.0) * mix(0.6, 1.0, occlusion);
    float through = vSurface.z * (1.0 - covered) * (pow(max(dot(-toEye, sunDirection.xyz), 0.0), 3.0) * 1.2 + 0.25 * max(-facing, 0.0));
    vec3 light = sunColor.rgb * sun * albedo / 3.1416 * (lit + through * vec3(1.15, 1.1, 0.45)) + albedo * hemisphere(normal) * occlusion;
    light += hemisphere(normal) * 0.03 * pow(1.0 - max(dot(normal, toEye), 0.0), 3.0) * occlusion;
    // Alpha is both: the share of samples at a leaf's rim, and inside it the distance, which is at least 1.
    result = vec4(inFog(light, vPosition), edge > 0.97 ? max(vDistance, 1.0) : edge);
#endif
}
