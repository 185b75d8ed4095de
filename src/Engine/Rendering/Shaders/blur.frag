in vec2 vUv;
uniform sampler2D source;
uniform vec2 texel;   // one step along the direction of the blur
out vec4 result;

void main() {
    vec4 sum = texture(source, vUv) * 0.2270270;
    sum += (texture(source, vUv + texel * 1.3846) + texture(source, vUv - texel * 1.3846)) * 0.3162162;
    sum += (texture(source, vUv + texel * 3.2308) + texture(source, vUv - texel * 3.2308)) * 0.0702703;
    result = sum;
}
