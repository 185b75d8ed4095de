#include "surface.glsl"

void main() {
#ifdef LOW
    result = plain(pow(waterColor.rgb, vec3(1.0 / 2.2)));
#else
    vec2 at = vPosition.zx;
    float drift = eye.w * 0.02;
    vec2 waves = texture(detailTexture, at * 0.05 + drift).xy + texture(detailTexture, at * vec2(0.11, 0.17) + 0.3 - drift).xy - 1.0;
    vec3 normal = normalize(vec3(waves.x * 0.12, 1.0, waves.y * 0.12));
    vec3 toEye = normalize(eye.xyz - vPosition);
    float edge = 0.03 + 0.97 * pow(1.0 - max(dot(normal, toEye), 0.0), 5.0);
    vec3 away = reflect(-toEye, normal);
    away.y = abs(away.y);
    vec3 light = mix(waterColor.rgb * hemisphere(vec3(0.0, 1.0, 0.0)), surroundings(away, 0.25) * 0.8 + waterColor.rgb * 0.35, clamp(edge * 1.1, 0.0, 0.75));
    light += sunColor.rgb * pow(max(dot(away, sunDirection.xyz), 0.0), 180.0) * 1.5;
    result = vec4(inFog(light, vPosition), vDistance);
#endif
}
