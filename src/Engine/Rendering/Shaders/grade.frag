#include "frame.glsl"

in vec2 vUv;
uniform sampler2D scene;
uniform sampler2D halfScene;
uniform sampler2D bloomSmall;
uniform sampler2D bloomMiddle;
uniform sampler2D bloomLarge;
uniform vec2 texel;
uniform vec4 focus;   // from, to, amount, radius in pixels
uniform float solid;  // the alpha of whatever is there; 0 when the sky fills the rest
out vec4 result;

// Dark tones a little darker, a straight middle, and highlights that never clip.
vec3 film(vec3 light) {
    vec3 toe = 0.22 * pow(light / 0.22, vec3(1.33));
    vec3 shoulder = 1.0 - 0.468 * exp(-2.137 * (light - 0.532));
    vec3 low = 1.0 - smoothstep(0.0, 0.22, light), high = step(0.532, light);
    return toe * low + light * (1.0 - low - high) + shoulder * high;
}

vec3 outOfFocus(vec3 sharp, float amount) {
    vec3 sum = vec3(0.0);
    float weights = 0.0;
    for (int i = 0; i < 32; i++) {
        float reach = sqrt((float(i) + 0.5) / 32.0), angle = float(i) * 2.39996;
        vec4 light = texture(halfScene, vUv + vec2(cos(angle), sin(angle)) * reach * texel * focus.w * max(amount, 0.4));
        // What stands in focus must not bleed into the blur behind it.
        float weight = smoothstep(focus.x * 0.9, focus.x * 1.6, light.a) + 0.0005;
        sum += light.rgb * weight;
        weights += weight;
    }
    return mix(sharp, sum / weights, min(1.0, amount * 1.15));
}

#ifndef MEDIUM
// Several samples a pixel smooth the rims of things, but not of what open water mirrors: there, neighbours share their light.
vec3 calmed(vec4 seen) {
    vec3 way = cameraForward.xyz + cameraRight.xyz * (vUv.x * 2.0 - 1.0) + cameraUp.xyz * (vUv.y * 2.0 - 1.0);
    if (abs(eye.y + way.y * seen.a - coverSlope.w) > 0.03 + 0.002 * seen.a) return seen.rgb;

    vec4 sum = vec4(seen.rgb, 1.0);
    for (int i = 0; i < 8; i++) {
        float turn = float(i) * 0.7854 + 0.39;
        vec4 light = texture(scene, vUv + vec2(cos(turn), sin(turn)) * texel * 1.3);
        // What stands before the water keeps its own.
        sum += vec4(light.rgb, 1.0) * step(abs(light.a - seen.a), 0.06 * seen.a);
    }
    return sum.rgb / sum.a;
}
#endif

void main() {
    vec4 seen = texture(scene, vUv);
#ifndef MEDIUM
    seen.rgb = calmed(seen);
#endif
    float cover = solid > 0.0 ? clamp(seen.a / solid, 0.0, 1.0) : 1.0;
    vec3 light = seen.rgb / max(cover, 0.01);
#ifndef MEDIUM
    float amount = smoothstep(focus.x, focus.y, seen.a) * focus.z;
    if (amount > 0.001) light = outOfFocus(light, amount);
#endif
    light += (texture(bloomSmall, vUv).rgb * 0.5 + texture(bloomMiddle, vUv).rgb * 0.35 + texture(bloomLarge, vUv).rgb * 0.3) * 0.35;

    light *= grading.x;
    float brightness = dot(light, vec3(0.2126, 0.7152, 0.0722));
    light = max(mix(vec3(brightness), light, grading.y), 0.0);
    light *= mix(darkTint.rgb, lightTint.rgb, smoothstep(0.0, 0.6, brightness));
    vec3 color = pow(film(light), vec3(1.0 / 2.2));
    color = mix(color, color * color * (3.0 - 2.0 * color), grading.z);

    vec2 off = vUv - 0.5;
    color *= 1.0 - dot(off, off) * 0.32;
    // Half a step of noise, against bands in the sky.
    color += (fract(sin(dot(gl_FragCoord.xy, vec2(12.9898, 78.233))) * 43758.5453) - 0.5) / 255.0;
    result = vec4(color, cover);
}
