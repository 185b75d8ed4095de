in vec2 vUv;
uniform sampler2D source;
uniform vec2 texel;
uniform float threshold;   // keeps only what is brighter; 0 keeps all
out vec4 result;

void main() {
    vec4 sum = vec4(0.0);
    for (int y = -1; y <= 1; y += 2)
        for (int x = -1; x <= 1; x += 2) {
            vec4 light = texture(source, vUv + vec2(x, y) * texel);
            // One pixel without a number would spread over the whole glow.
            sum += vec4(min(max(light.rgb, vec3(0.0)), vec3(12.0)), light.a);
        }
    sum *= 0.25;
    if (threshold > 0.0) sum.rgb *= smoothstep(threshold, threshold * 2.2, max(sum.r, max(sum.g, sum.b)));
    result = sum;
}
