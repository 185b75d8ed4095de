uniform sampler2D clouds;

vec3 skyTowards(vec3 direction) {
    float height = max(direction.y, 0.0);
    vec3 light = mix(skyHorizon.rgb, skyMiddle.rgb, smoothstep(0.0, 0.20, height));
    light = mix(light, skyZenith.rgb, smoothstep(0.12, 0.65, height));
    float sun = max(dot(direction, sunDirection.xyz), 0.0);
    light += skyGlow.rgb * (pow(sun, 6.0) * 0.45 + pow(sun, 60.0) * 0.8) + sunColor.rgb / 3.1416 * smoothstep(0.9994, 0.9997, sun) * 4.0;

    if (skyGlow.w > 0.0) {
        // Stars: at most one to a square of the sky.
        vec2 sky = vec2(atan(direction.z, -direction.x), direction.y) * 70.0, square = floor(sky);
        vec3 chance = fract(sin(vec3(dot(square, vec2(12.9898, 78.233)), dot(square, vec2(39.346, 11.135)), dot(square, vec2(73.156, 52.235)))) * 43758.5453);
        float star = smoothstep(0.09, 0.0, length(sky - square - 0.15 - 0.7 * chance.xy)) * smoothstep(0.72, 1.0, chance.z);
        light += vec3(0.85, 0.92, 1.0) * star * 1.6 * skyGlow.w * skyGlow.w * smoothstep(0.06, 0.35, height);
    }

    // The texture spans 120 by 40 degrees; clouds melt into the air towards the horizon.
    float around = atan(direction.z, -direction.x) / 2.0944 + 0.5;
    float up = asin(clamp(direction.y, -1.0, 1.0)) / 0.70;
    vec4 cloud = texture(clouds, vec2(around, clamp(up, 0.003, 0.997)));
    vec3 shade = mix(mix(cloudDark.rgb, cloudLit.rgb, cloud.r), light, 0.18 + 0.45 * smoothstep(0.25, 0.0, height));
    light = mix(light, shade, cloud.a * skyZenith.w * smoothstep(-0.01, 0.05, direction.y));
    return mix(light, veilColor.rgb, veilAmount(600.0));
}
