#include "air.glsl"
#include "lamps.glsl"
// For machines without a graphics card: light is found once a corner, as a factor for colours that stay in sRGB.
vec3 plainLight(vec3 place, vec3 normal, float occlusion) {
    float facing = max((dot(normal, sunDirection.xyz) + 0.12) / 1.12, 0.0);
    vec3 around = hemisphere(normal);
#ifdef LAMPS
    // Without any lamp, the loop over them would still cost a processor a third of all its work on corners.
    around += lamplight(place, normal);
#endif
    vec3 light = sunColor.rgb / 3.1416 * facing * mix(0.45, 1.0, occlusion) + around * occlusion;
    return pow(light * grading.x, vec3(1.0 / 2.2));
}
