float fogAmount(vec3 place) {
    vec3 way = place - eye.xyz;
    float far = length(way);
    float here = fog.x * exp(-(eye.y - fog.z) * fog.y);
    float rise = way.y / far * fog.y;
    float thickness = here * (abs(rise) > 1e-4 ? (1.0 - exp(-far * rise)) / rise : far);
    return min(1.0 - exp(-thickness), fog.w);
}

vec3 fogColorTowards(vec3 direction) {
    return mix(fogColor.rgb, fogGlow.rgb, pow(max(dot(direction, sunDirection.xyz), 0.0), 4.0) * 0.7);
}

vec3 inFog(vec3 light, vec3 place) {
    return mix(light, fogColorTowards(normalize(place - eye.xyz)), fogAmount(place));
}

// What the sky and the ground send to a surface that faces this way.
vec3 hemisphere(vec3 normal) {
    vec3 light = mix(ambientGround.rgb, ambientSky.rgb, smoothstep(0.05, 0.95, normal.y * 0.5 + 0.5));
    return light + ambientHorizon.rgb * 0.35 * (1.0 - abs(normal.y));
}
