#include "frame.glsl"
#include "air.glsl"
#include "sky.glsl"

in vec2 vUv;
out vec4 result;

void main() {
    vec2 at = vUv * 2.0 - 1.0;
    vec3 light = skyTowards(normalize(cameraForward.xyz + cameraRight.xyz * at.x + cameraUp.xyz * at.y));
#ifdef LOW
    vec3 seen = pow(light * grading.x, vec3(1.0 / 2.2));
    result = vec4(mix(seen, seen * seen * (3.0 - 2.0 * seen), grading.z), 1.0);
#else
    result = vec4(light, coverSlope.z);
#endif
}
