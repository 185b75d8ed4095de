#include "surface.glsl"

#ifdef DYED
uniform mat4 dyes;
#else
uniform float glow;   // of luminous paint in the dark
#endif

#ifdef FRONT
// What shines out of a window: somebody has his lamp on, or has gone to bed.
vec3 lamplit(inout vec4 paint, out float pane) {
    vec2 window = floor(vUv * 2.0);
    float chance = fract(sin(dot(window, vec2(12.9898, 78.233))) * 4375.85);
    pane = 1.0 - paint.a;
    paint = vec4(paint.rgb * mix(1.0, (0.72 + 0.5 * chance) * (1.0 - 0.6 * skyGlow.w), pane), 1.0);
    float low = 1.0 - 0.5 * fract(vUv.y * 2.0);
    vec3 lamp = mix(vec3(1.15, 0.44, 0.09), vec3(1.1, 0.66, 0.27), fract(chance * 37.0));
    return lamp * low * pane * (0.5 + 0.7 * fract(chance * 91.0)) * step(1.0 - 0.36 * skyGlow.w, chance) * step(0.01, skyGlow.w);
}
#endif

void main() {
    vec4 paint = texture(mainTexture, vUv);
#ifdef DYED
    paint = vec4((dyes * paint).rgb, 1.0);
#ifndef LOW
    paint.rgb = pow(paint.rgb, vec3(1.0 / 2.2));
#endif
#endif
    vec3 windows = vec3(0.0);
    float pane = 0.0;
#ifdef FRONT
    windows = lamplit(paint, pane);
#endif
#ifdef CUT
    if (paint.a * tint.a < traits.w) discard;
#endif
#ifdef LOW
    result = plain(mix(soaked(paint.rgb, vSurface.x), vec3(1.0), vSurface.z));
    result.rgb += emission.rgb + paint.rgb * vColor.rgb * vSurface.w + pow(windows, vec3(1.0 / 2.2));
#ifndef DYED
    result.rgb += paint.rgb * vColor.rgb * tint.rgb * sqrt(glow * skyGlow.w) * 0.6;
#endif
    result.a = paint.a * tint.a;
#else
    vec4 detail = texture(detailTexture, vUv);
    vec3 upright = normalize(vNormal);
    if (!gl_FrontFacing) upright = -upright;
    // Glass hardly takes the colour of its wall.
    vec3 albedo = soaked(pow(paint.rgb, vec3(2.2)) * mix(vColor.rgb, vec3(1.0), pane * 0.7) * tint.rgb, vPosition.y - coverSlope.w);
    float roughness = vSurface.x * detail.z * traits.x;
    float metal = vSurface.y * detail.w * traits.y;
    vec3 normal = bent(upright, vPosition, vUv, detail.xy, traits.z);

    float covered = smoothstep(coverSlope.x, coverSlope.y, normal.y + (paint.g - 0.5) * 0.25) * cover.a * emission.w * smoothstep(0.25, 0.7, vColor.a);
    albedo = mix(albedo, cover.rgb, covered);
    roughness = mix(roughness, 0.75, covered);
    metal *= 1.0 - covered;

    vec3 light = shaded(albedo, vPosition, normal, roughness, metal, vColor.a, sunlight(vPosition, upright));
    light += albedo * vSurface.w * 6.0 + emission.rgb + windows;
#ifndef DYED
    light += albedo * glow * skyGlow.w;
#endif
    result = vec4(inFog(light, vPosition), vDistance);
#ifdef BLENDED
    result.a = paint.a * tint.a;
#endif
#endif
}
