// What has been drawn so far, and how far away it is.
uniform sampler2D picture;
uniform sampler2D pictureDepth;

// Metres ahead of the eye at which something stands, at a place of the picture. Between a thing and what is behind it there is nothing.
float standsAt(vec2 at) {
    ivec2 size = textureSize(pictureDepth, 0);
    return projection[3][2] / (texelFetch(pictureDepth, clamp(ivec2(at * vec2(size)), ivec2(0), size - 1), 0).r * 2.0 - 1.0 + projection[2][2]);
}

// Where a point lies in the picture; z: metres ahead.
vec3 inPicture(vec3 place) {
    vec3 way = place - eye.xyz;
    float ahead = dot(way, cameraForward.xyz);
    vec2 at = vec2(dot(way, cameraRight.xyz) / dot(cameraRight.xyz, cameraRight.xyz), dot(way, cameraUp.xyz) / dot(cameraUp.xyz, cameraUp.xyz));
    return vec3(at / ahead * 0.5 + 0.5, ahead);
}

// A little blurred: no water is as smooth as the edges of what stands in it.
vec3 soft(vec2 at) {
    vec2 texel = 1.25 / vec2(textureSize(picture, 0));
    return (textureLod(picture, at + texel, 0.0).rgb + textureLod(picture, at - texel, 0.0).rgb
        + textureLod(picture, at + vec2(texel.x, -texel.y), 0.0).rgb + textureLod(picture, at + vec2(-texel.x, texel.y), 0.0).rgb) * 0.25;
}

// Follows a mirrored ray through the picture, in equal steps on the screen. Alpha: how sure it is that what it found is there.
vec4 mirroredPicture(vec3 from, vec3 way) {
#ifdef MEDIUM
    const int steps = 10;
#else
    const int steps = 22;
#endif
    vec3 start = inPicture(from), end = inPicture(eye.xyz + way);
    if (end.z < 0.05) return vec4(0.0);
    // Where the ray leaves the picture. On the way to its vanishing point (1) it gets farther away ever faster.
    vec2 across = end.xy - start.xy;
    vec2 room = (step(vec2(0.0), across) - start.xy) / (across + sign(across) * 1e-5);
    bool isBelow = false;
    float last = 0.0, most = min(0.997, min(room.x, room.y));
    for (int i = 1; i <= steps; i++) {
        float here = most * float(i) / float(steps);
        float ahead = start.z / (1.0 - here);
        float behind = ahead - standsAt(start.xy + across * here);
        if (behind > 0.0 && behind < ahead - start.z / (1.0 - last) + 0.5) {
            for (int k = 0; k < 6; k++) {
                float middle = (last + here) * 0.5;
                if (start.z / (1.0 - middle) > standsAt(start.xy + across * middle)) here = middle; else last = middle;
            }
            vec2 at = start.xy + across * here;
            // The ray has passed below something instead of meeting it. If it comes up against it later, it sees the dark underside.
            if (start.z / (1.0 - here) - standsAt(at) > 0.05 + 0.0009 * ahead * ahead) {
                isBelow = true;
                last = most * float(i) / float(steps);
                continue;
            }
            vec2 edge = smoothstep(vec2(0.5), vec2(0.42), abs(at - 0.5));
            return vec4(soft(at) * (isBelow ? 0.3 : 1.0), edge.x * edge.y);
        }
        if (behind <= 0.0) isBelow = false;
        last = here;
    }
    return vec4(0.0);
}

// What the picture doesn't show: the sky, and below it a shore, the higher the less open the water is.
vec3 openMirror(vec3 way) {
    vec3 shore = mix(fogColor.rgb * 0.42, ambientGround.rgb * vec3(0.40, 0.72, 0.48), 0.55);
    float top = mix(0.42, 0.0, smoothstep(0.15, 0.85, vColor.a));
    return mix(shore, skyTowards(way), smoothstep(top * 0.7, top * 1.1 + 0.01, way.y));
}

// How much of the water so near is hidden by what rises out of it: half of it along a boat, nothing in the open. What hides it there stands no more than a hand above it.
float crowded(float reach) {
    float hidden = 0.0, lowest = 0.10 + reach * 0.3;
    for (int i = 0; i < 12; i++) {
        float turn = float(i) * 2.39996;
        vec3 at = inPicture(vPosition + vec3(cos(turn), 0.0, sin(turn)) * reach * sqrt((float(i) + 0.5) / 12.0));
        float height = (1.0 - standsAt(at.xy) / at.z) * (eye.y - vPosition.y);
        hidden += smoothstep(0.010, 0.028, height) * smoothstep(lowest * 1.5, lowest * 0.7, height);
    }
    return hidden / 12.0;
}
