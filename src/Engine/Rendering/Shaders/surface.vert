#include "frame.glsl"
#ifdef LOW
#include "plainlight.glsl"
#endif

layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec3 normal;
layout(location = 3) in vec4 color;
layout(location = 4) in vec4 surface;

uniform mat4 world;
uniform vec4 tiling;
uniform vec4 tint;
uniform vec4 emission;

out vec3 vPosition;
out vec2 vUv;
out vec3 vNormal;
out vec4 vColor;
out vec4 vSurface;
out float vDistance;

void main() {
    vec4 place = world * vec4(position, 1.0);
#if defined(STANDARD) && !defined(LOW)
    // People shift their weight, each in his own time.
    place.xz += surface.z * 0.08 * sin(vec2(place.z * 1.3, place.x * 1.1 + place.z * 0.7) + eye.w * vec2(0.9, 1.4));
#else
    // What lets light through is thin, and moves in the wind.
    vec2 gust = vec2(place.z * 0.35 + place.y * 0.5, place.x * 0.6 + place.z * 0.15) + eye.w * vec2(1.7, 1.3);
    place.xz += surface.z * 0.035 * sin(gust);
#endif
    mat3 turn = mat3(world);
    // The cofactors keep normals upright on unevenly scaled things, and point outwards on mirrored ones.
    mat3 cofactors = mat3(cross(turn[1], turn[2]), cross(turn[2], turn[0]), cross(turn[0], turn[1]));
    vec4 seen = view * place;
    vPosition = place.xyz;
    vUv = uv * tiling.xy + tiling.zw;
    vNormal = cofactors * normal * sign(dot(turn[0], cofactors[0]));
    vSurface = surface;
#ifdef LOW
    vColor = color;
    vec3 facing = normalize(vNormal);
    // Snow hides the colour and, in the fragment shader, the texture.
    float settles = smoothstep(coverSlope.x, coverSlope.y, facing.y);
#ifdef FOLIAGE
    settles = surface.w * smoothstep(-0.1, 0.9, facing.y) * 0.6;
#endif
#if defined(STANDARD) || defined(FRONT) || defined(DYED)
    settles *= smoothstep(0.25, 0.7, color.a);
#endif
    vSurface.z = settles * cover.a * emission.w;
#if defined(STANDARD) || defined(DYED)
    vSurface.x = place.y - coverSlope.w;
#endif
    vNormal = plainLight(vPosition, facing, color.a) * mix(color.rgb * tint.rgb, seenCover.rgb, vSurface.z);
    vDistance = 1.0 - (1.0 - fogAmount(vPosition)) * (1.0 - veilAmount(distance(vPosition, eye.xyz)));
#else
    vDistance = min(-seen.z, coverSlope.z);
    vColor = vec4(pow(color.rgb, vec3(2.2)), color.a);
#endif
    gl_Position = projection * seen;
}
