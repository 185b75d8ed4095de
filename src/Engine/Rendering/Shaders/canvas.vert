layout(location = 0) in vec4 axes;
layout(location = 1) in vec4 place;
layout(location = 2) in vec4 area;
layout(location = 3) in vec4 shape;
layout(location = 4) in vec4 clip;
layout(location = 5) in vec4 top;
layout(location = 6) in vec4 bottom;
layout(location = 7) in vec4 border;

uniform vec3 screen;

out vec2 vAt;              // from the centre, in the quad's own units
out vec2 vUv;
flat out vec2 vHalf;
flat out vec4 vShape;
flat out vec4 vTop;
flat out vec4 vBottom;
flat out vec4 vBorder;
flat out float vScale;     // pixels to the unit
flat out vec2 vEnd;        // the way from the centre at which a picture ends that is shown up to a part of its round

void main() {
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
    vHalf = place.zw;
    vScale = length(axes.xy);
    // Soft edges reach out of the box.
    float margin = shape.w < 2.0 ? max(2.0 / max(vScale, 0.01), shape.z + 1.0) : 0.0;
    vAt = corner * (vHalf + margin);
    vUv = mix(area.xy, area.zw, corner * 0.5 + 0.5);
    vShape = shape;
    vEnd = vec2(-sin(shape.z * 6.2831853), -cos(shape.z * 6.2831853));
    vTop = top;
    vBottom = bottom;
    vBorder = border;
    vec2 pixel = place.xy + axes.xy * vAt.x + axes.zw * vAt.y;
    gl_ClipDistance[0] = pixel.x - clip.x;
    gl_ClipDistance[1] = pixel.y - clip.y;
    gl_ClipDistance[2] = clip.z - pixel.x;
    gl_ClipDistance[3] = clip.w - pixel.y;
    gl_Position = vec4(pixel.x / screen.x * 2.0 - 1.0, 1.0 - pixel.y / screen.y * 2.0, 0.0, 1.0);
}
