float fogAmount(vec3 place) {
    vec3 way = place - eye.xyz;
    float far = length(way);
    float here = fog.x * exp(-(eye.y - fog.z) * fog.y);
    float rise = way.y / far * fog.y;
    float thickness = here * (abs(rise) > 1e-4 ? (1.0 - exp(-far * rise)) / rise : far);
    return min(1.0 - exp(-thickness), fog.w);
}

// The same as Fog.At.
float veilAmount(float far) {
    if (veil.x == 0.0) return 0.0;
    if (veil.x == 1.0) return clamp((far - veil.z) * veil.w, 0.0, 1.0);
    float lost = veil.y * far;
    return 1.0 - exp(-(veil.x == 2.0 ? lost : lost * lost));
}

vec3 fogColorTowards(vec3 direction) {
    return mix(fogColor.rgb, fogGlow.rgb, pow(max(dot(direction, sunDirection.xyz), 0.0), 4.0) * 0.7);
}

vec3 inFog(vec3 light, vec3 place) {
    vec3 way = place - eye.xyz;
    return mix(mix(light, fogColorTowards(normalize(way)), fogAmount(place)), veilColor.rgb, veilAmount(length(way)));
}

// What the sky and the ground send to a surface that faces this way.
vec3 hemisphere(vec3 normal) {
    vec3 light = mix(ambientGround.rgb, ambientSky.rgb, smoothstep(0.05, 0.95, normal.y * 0.5 + 0.5));
    return light + ambientHorizon.rgb * 0.35 * (1.0 - abs(normal.y));
}
