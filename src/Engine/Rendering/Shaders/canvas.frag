in vec2 vAt;
in vec2 vUv;
flat in vec2 vHalf;
flat in vec4 vShape;
flat in vec4 vTop;
flat in vec4 vBottom;
flat in vec4 vBorder;
flat in float vScale;
flat in vec2 vEnd;

uniform sampler2D picture;
uniform sampler2D glyphs;
uniform sampler2D frost;
uniform vec3 screen;       // z: whether there is frost

out vec4 result;

#ifdef PLAIN_PICTURES
void main() { result = vTop * texture(picture, vUv); }
#else

float roundedBox(vec2 at, vec2 reach, float radius) {
    vec2 past = abs(at) - reach + radius;
    return length(max(past, 0.0)) + min(max(past.x, past.y), 0.0) - radius;
}

vec4 pictureColor() {
    vec4 color = texture(picture, vUv);
    float grey = dot(color.rgb, vec3(0.299, 0.587, 0.114));
    return vec4(mix(color.rgb, vec3(grey), vBorder.r), color.a);
}

// How much of the pixel lies on the part of the way around, clockwise from the top, that is there.
float partAround(float missing) {
    float pastStart = vAt.x, beforeEnd = vEnd.y * vAt.x - vEnd.x * vAt.y;
    return clamp((missing < 0.5 ? max(pastStart, beforeEnd) : min(pastStart, beforeEnd)) * vScale + 0.5, 0.0, 1.0);
}

void main() {
    if (vShape.w > 2.5) {
        result = vec4(vTop.rgb, vTop.a * texture(glyphs, vUv).r);
        return;
    }
    float radius = min(vShape.x, min(vHalf.x, vHalf.y));
    float outside = roundedBox(vAt, vHalf, radius);
    if (vShape.z > 0.0 && vShape.w < 1.5) {
        float shade = 1.0 - smoothstep(-vShape.z, vShape.z, outside);
        result = vec4(vTop.rgb, vTop.a * shade * shade);
        return;
    }
    outside *= vScale;
    float inside = clamp(0.5 - outside, 0.0, 1.0);
    vec4 color = mix(vTop, vBottom, clamp(vAt.y / (vHalf.y * 2.0) + 0.5, 0.0, 1.0));
    if (vShape.w > 1.5) {
        color *= pictureColor();
        if (vShape.x <= 0.0) inside = 1.0;
        if (vShape.z > 0.0) inside *= partAround(vShape.z);
    }
    else if (vShape.w > 0.5) {
        float opacity = vUv.x, dark = color.a / opacity;
        if (screen.z > 0.5) color = vec4(mix(texture(frost, gl_FragCoord.xy / screen.xy).rgb, color.rgb, dark), opacity);
        else color.a = sqrt(dark) * opacity;
    }
    if (vShape.y > 0.0) {
        float width = vShape.y * vScale;
        float line = clamp(0.5 - abs(outside + width * 0.5) + width * 0.5, 0.0, 1.0) * vBorder.a;
        color = vec4(mix(color.rgb, vBorder.rgb, line), max(color.a, line));
    }
    result = vec4(color.rgb, color.a * inside);
}

#endif
