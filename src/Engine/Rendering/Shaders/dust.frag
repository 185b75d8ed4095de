#include "surface.glsl"

void main() {
    vec4 paint = texture(mainTexture, vUv);
#ifdef LOW
    vec3 light = pow((sunColor.rgb * 0.30 + ambientSky.rgb * 0.8) * grading.x, vec3(1.0 / 2.2));
    result = vec4(paint.rgb * vColor.rgb * tint.rgb * light, paint.a * vColor.a * tint.a);
#else
    vec3 albedo = pow(paint.rgb, vec3(2.2)) * vColor.rgb * tint.rgb;
    // A puff is brighter where it faces the sun, but light gets through it everywhere.
    vec3 normal = normalize(vNormal);
    float sun = sunlight(vPosition, vec3(0.0, 1.0, 0.0)) * (0.30 + 0.16 * dot(normal, sunDirection.xyz));
    vec3 light = albedo * (sunColor.rgb * sun + hemisphere(vec3(0.0, 0.6 + 0.4 * normal.y, 0.0)));
    result = vec4(inFog(light, vPosition), paint.a * vColor.a * tint.a);
#endif
}
