#include "frame.glsl"

in vec3 vPosition;
in vec2 vUv;
in vec3 vNormal;      // at low quality what the texture is multiplied by: light, tint and colour
in vec4 vColor;
in vec4 vSurface;     // x, at low quality: height above the open water
in float vDistance;   // at low quality the share of fog

uniform sampler2D mainTexture;
uniform sampler2D detailTexture;
uniform vec4 tint;
uniform vec4 traits;     // roughness, metal, relief, cut-off
uniform vec4 emission;   // w: whether cover settles

out vec4 result;

// What stands in open water is dark up to a hand above it.
#ifdef LOW
vec3 soaked(vec3 paint, float above) { return paint * clamp(0.45 + 3.0 * above, 0.45, 1.0); }
#else
vec3 soaked(vec3 paint, float above) { return paint * mix(0.5, 1.0, smoothstep(0.08, 0.20, above)); }
#endif

#ifdef LOW
vec4 plain(vec3 color) {
    vec3 seen = min(color * vNormal, 1.0);
    seen = mix(seen, seenAir.rgb, vDistance);
    return vec4(mix(seen, seen * seen * (3.0 - 2.0 * seen), grading.z), 1.0);
}
#else
#include "light.glsl"
#endif
