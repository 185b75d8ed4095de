#include "surface.glsl"

// What still water shows of its surroundings. The mesh's alpha says how open the view across it is:
// 0 right below a far shore, which then stands high in the mirror, 1 where only the sky is left.
vec3 mirrored(float height) {
    // High waves lean towards the eye and show more of the sky above.
    height += (traits.z - 1.0) * 0.16;
    vec3 shore = mix(fogColor.rgb * 0.42, ambientGround.rgb * vec3(0.40, 0.72, 0.48), 0.55);
    vec3 sky = mix(skyHorizon.rgb, skyMiddle.rgb, smoothstep(0.05, 0.30, height));
    float top = mix(0.42, 0.02, smoothstep(0.15, 0.85, vColor.a));
    return mix(shore, sky * 0.95, smoothstep(top * 0.7, top * 1.1 + 0.02, height));
}

void main() {
    vec3 toEye = normalize(eye.xyz - vPosition);
    vec3 deep = waterColor.rgb * 0.55;
    float glance = mix(0.35, 0.92, pow(1.0 - abs(toEye.y), 3.0));
#ifdef LOW
    // Gusts of wind lay bright streaks across it.
    float ripple = sin(vPosition.x * 0.9 + 2.5 * sin(vPosition.z * 0.05) + eye.w * 0.7);
    float gust = smoothstep(0.3, 0.9, sin(vPosition.x * 0.17 + 1.7 * sin(vPosition.z * 0.021)) * 0.7 + ripple * 0.25);
    vec3 light = mix(deep, mirrored(abs(toEye.y) + ripple * 0.012), glance);
    light = mix(light, skyMiddle.rgb, gust * 0.35 * min(traits.z, 1.0));
    // The light is already in these colours, so that of the surface is taken out again.
    result = plain(pow(light * grading.x, vec3(1.0 / 2.2)) / max(vNormal, vec3(0.05)));
#else
    vec2 at = vPosition.zx;
    float drift = eye.w * 0.02;
    vec2 waves = texture(detailTexture, at * vec2(0.02, 0.05) + drift).xy + texture(detailTexture, at * vec2(0.06, 0.17) + 0.3 - drift).xy - 1.0;
    float wind = min(traits.z, 1.0);
    vec3 normal = normalize(vec3(waves.x * 0.16 * wind, 1.0, waves.y * 0.10 * wind));
    vec3 light = mix(deep, mirrored(abs(reflect(-toEye, normal).y)), glance);
    // Gusts of wind lay bright streaks across it, and crests catch the open sky.
    vec2 gusts = texture(detailTexture, at * vec2(0.0030, 0.021) + drift * 0.1).xy;
    light = mix(light, skyMiddle.rgb * 1.08, smoothstep(0.50, 0.66, gusts.y) * 0.45 * wind);
    light += skyHorizon.rgb * 0.25 * smoothstep(0.15, 0.45, waves.x + waves.y) * wind;
    result = vec4(inFog(light, vPosition), vDistance);
#endif
}
