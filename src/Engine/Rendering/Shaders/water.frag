#include "surface.glsl"

// What still water shows of its surroundings: the far shore low down, the sky above it.
vec3 mirrored(float height) {
    vec3 shore = mix(fogColor.rgb * 0.55, ambientGround.rgb * vec3(0.55, 0.80, 0.55), 0.5);
    vec3 sky = mix(skyHorizon.rgb, skyMiddle.rgb, smoothstep(0.05, 0.35, height));
    return mix(shore, sky * 0.92, smoothstep(0.07, 0.20, height));
}

void main() {
    vec3 toEye = normalize(eye.xyz - vPosition);
    vec3 deep = waterColor.rgb * 0.55;
#ifdef LOW
    float ripple = sin(vPosition.x * 1.1 + 3.0 * sin(vPosition.z * 0.07) + eye.w) * sin(vPosition.z * 0.23 + vPosition.x * 0.31);
    vec3 light = mix(deep, mirrored(toEye.y + ripple * 0.025), mix(0.25, 0.85, pow(1.0 - toEye.y, 3.0)));
    // The light is already in these colours, so that of the surface is taken out again.
    result = plain(pow(light * grading.x, vec3(1.0 / 2.2)) / max(vNormal, vec3(0.05)));
#else
    vec2 at = vPosition.zx;
    float drift = eye.w * 0.02;
    vec2 waves = texture(detailTexture, at * vec2(0.02, 0.05) + drift).xy + texture(detailTexture, at * vec2(0.06, 0.17) + 0.3 - drift).xy - 1.0;
    vec3 normal = normalize(vec3(waves.x * 0.10, 1.0, waves.y * 0.10));
    float height = abs(reflect(-toEye, normal).y);
    vec3 light = mix(deep, mirrored(height), mix(0.25, 0.85, pow(1.0 - max(dot(normal, toEye), 0.0), 3.0)));
    // Crests catch the open sky.
    light += skyHorizon.rgb * 0.30 * smoothstep(0.22, 0.55, waves.x + waves.y);
    result = vec4(inFog(light, vPosition), vDistance);
#endif
}
