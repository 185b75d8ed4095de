out vec2 vUv;

// One triangle that is larger than the picture, just in front of the farthest depth.
void main() {
    vUv = vec2((gl_VertexID << 1) & 2, gl_VertexID & 2);
    gl_Position = vec4(vUv * 2.0 - 1.0, 0.99999, 1.0);
}
