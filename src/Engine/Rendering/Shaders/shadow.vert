layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;

uniform mat4 world;
uniform mat4 light;

out vec2 vUv;

void main() {
    vUv = uv;
    gl_Position = light * world * vec4(position, 1.0);
}
