#include "surface.glsl"

void main() {
    vec4 paint = texture(mainTexture, vUv);
#ifdef LOW
    vec3 light = pow((sunColor.rgb * 0.30 / 3.1416 * 2.0 + ambientSky.rgb * 0.8) * grading.x, vec3(1.0 / 2.2));
    result = vec4(paint.rgb * vColor.rgb * tint.rgb * light, paint.a * vColor.a * tint.a);
#else
    vec3 albedo = pow(paint.rgb, vec3(2.2)) * vColor.rgb * tint.rgb;
    vec3 light = albedo * (sunColor.rgb * sunlight(vPosition, vec3(0.0, 1.0, 0.0)) * 0.30 + hemisphere(vec3(0.0, 0.6, 0.0)));
    result = vec4(inFog(light, vPosition), paint.a * vColor.a * tint.a);
#endif
}
