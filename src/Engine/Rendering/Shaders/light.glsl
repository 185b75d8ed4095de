#include "air.glsl"
#include "lamps.glsl"

uniform sampler2DShadow nearShadow;
uniform sampler2DShadow farShadow;
uniform float receivesShadow;

float softShadow(sampler2DShadow map, vec3 at, float spread) {
#ifdef MEDIUM
    return texture(map, at);
#else
    float sum = 0.0;
    float texel = spread / float(textureSize(map, 0).x);
    for (int y = -1; y <= 1; y++)
        for (int x = -1; x <= 1; x++)
            sum += (2.0 - abs(float(x))) * (2.0 - abs(float(y))) * texture(map, vec3(at.xy + vec2(x, y) * texel, at.z));
    return sum / 16.0;
#endif
}

// 1 in the sun, 0 in the shade. The point is pushed out of its own surface first, more so where the light grazes it.
float sunlight(vec3 place, vec3 normal) {
    if (receivesShadow < 0.5) return 1.0;
    float push = 0.012 + 0.035 * (1.0 - clamp(dot(normal, sunDirection.xyz), 0.0, 1.0));
    vec3 near = (nearShadowMatrix * vec4(place + normal * push, 1.0)).xyz * 0.5 + 0.5;
    vec2 edge = abs(near.xy - 0.5) * 2.0;
    float leaving = smoothstep(0.86, 0.98, max(edge.x, edge.y));
    if (leaving <= 0.0) return softShadow(nearShadow, vec3(near.xy, near.z - 0.00025), 1.5);

    vec3 far = (farShadowMatrix * vec4(place + normal * push * 7.0, 1.0)).xyz * 0.5 + 0.5;
    float farLight = 1.0;
    if (all(greaterThan(far.xy, vec2(0.002))) && all(lessThan(far.xy, vec2(0.998)))) farLight = softShadow(farShadow, vec3(far.xy, far.z - 0.0006), 1.2);
    if (leaving >= 1.0) return farLight;
    return mix(softShadow(nearShadow, vec3(near.xy, near.z - 0.00025), 1.5), farLight, leaving);
}

// A made-up place to mirror: ground, bright horizon, sky. The dark band at the horizon is what makes chrome read as chrome.
vec3 surroundings(vec3 direction, float roughness) {
    float width = mix(0.05, 0.9, roughness);
    vec3 sky = mix(ambientHorizon.rgb * 1.5, ambientSky.rgb, smoothstep(0.0, 0.7, direction.y));
    vec3 light = mix(ambientGround.rgb * 0.9, sky, smoothstep(-width, width, direction.y));
    float band = (direction.y - 0.03) / 0.10;
    return light * (1.0 - 0.6 * (1.0 - roughness) * exp(-band * band));
}

// Bends the normal by a relief texture without stored tangents. The mirrored view flips the screen's derivatives; their own sign mends it.
vec3 bent(vec3 normal, vec3 place, vec2 uv, vec2 relief, float strength) {
    vec2 slope = (relief * 2.0 - 1.0) * strength;
    float up = sqrt(max(0.05, 1.0 - dot(slope, slope)));
    vec3 placeX = dFdx(place), placeY = dFdy(place);
    vec2 uvX = dFdx(uv), uvY = dFdy(uv);
    vec3 acrossX = cross(placeY, normal), acrossY = cross(normal, placeX);
    vec3 tangent = acrossX * uvX.x + acrossY * uvY.x;
    vec3 bitangent = acrossX * uvX.y + acrossY * uvY.y;
    float scale = inversesqrt(max(max(dot(tangent, tangent), dot(bitangent, bitangent)), 1e-12));
    float side = sign(dot(cross(placeX, placeY), normal));
    return normalize((tangent * slope.x + bitangent * slope.y) * scale * side + normal * up);
}

vec3 shaded(vec3 albedo, vec3 place, vec3 normal, float roughness, float metal, float occlusion, float sun) {
    vec3 toEye = normalize(eye.xyz - place);
    float facing = dot(normal, sunDirection.xyz);
    float lit = max(facing, 0.0);
    vec3 between = normalize(sunDirection.xyz + toEye);
    // Never more than 1, or a wall that is seen straight on gets a black hole.
    float nh = max(dot(normal, between), 0.0), nv = clamp(dot(normal, toEye), 0.02, 1.0), vh = clamp(dot(toEye, between), 0.0, 1.0);
    roughness = clamp(roughness, 0.08, 1.0);

    float alpha = roughness * roughness * roughness * roughness;
    float bottom = nh * nh * (alpha - 1.0) + 1.0;
    float spread = alpha / (3.1416 * bottom * bottom);
    float k = (roughness + 1.0) * (roughness + 1.0) / 8.0;
    float hidden = 1.0 / ((lit * (1.0 - k) + k) * (nv * (1.0 - k) + k) * 4.0);
    vec3 straight = mix(vec3(0.04), albedo, metal);
    vec3 mirrored = straight + (1.0 - straight) * pow(1.0 - vh, 5.0);

    vec3 matte = albedo * (1.0 - metal);
    float wrapped = max((facing + 0.12) / 1.12, 0.0);
    vec3 light = sunColor.rgb * sun * (matte * wrapped / 3.1416 + min(mirrored * spread * hidden, vec3(4.0)) * lit);

    // Light that bounces about in a corner takes the colour of its walls.
    vec3 reached = mix(vec3(occlusion), vec3(1.0), matte * 0.35 * (1.0 - occlusion)) * mix(1.0, 0.72 + 0.28 * sun, 0.6);
    light += matte * (hemisphere(normal) * reached + lamplight(place, normal) * mix(0.3, 1.0, occlusion));
    light += lampGloss(place, normal, toEye, straight, roughness) * occlusion;

    vec3 edge = straight + (max(vec3(1.0 - roughness), straight) - straight) * pow(1.0 - nv, 5.0);
    light += surroundings(reflect(-toEye, normal), roughness) * edge * mix(occlusion * occlusion, 1.0, 0.15) * mix(1.0, 0.55 + 0.45 * sun, 0.5);
    return light + hemisphere(vec3(0.0, 1.0, 0.0)) * pow(1.0 - nv, 4.0) * 0.10 * occlusion * (matte + 0.05);
}
