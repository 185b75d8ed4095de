#include "surface.glsl"

#ifdef LOW
// What still water shows of its surroundings. The mesh's alpha says how open the view across it is:
// 0 right below a far shore, which then stands high in the mirror, 1 where only the sky is left.
vec3 mirrored(float height, float crowns) {
    // High waves lean towards the eye and show more of the sky above.
    height += max(traits.z - 1.0, 0.0) * 0.16;
    vec3 shore = fogColor.rgb * 0.19 + ambientGround.rgb * vec3(0.22, 0.40, 0.26);
    vec3 sky = mix(skyHorizon.rgb, skyMiddle.rgb, smoothstep(0.05, 0.30, height));
    sky = mix(sky, skyZenith.rgb, max(height - 0.3, 0.0));
    float top = mix(0.42, 0.02, smoothstep(0.15, 0.72, vColor.a)) * crowns;
    return mix(shore, sky, smoothstep(top * 0.7, top * 1.1 + 0.02, height));
}

void main() {
    vec3 toEye = normalize(eye.xyz - vPosition);
    vec3 deep = waterColor.rgb * 0.55;
    float steep = abs(toEye.y), shallow = 1.0 - steep;
    // Gusts of wind lay bright streaks across it.
    float bend = sin(vPosition.z * 0.03);
    float ripple = sin(vPosition.x * 0.9 + 2.5 * bend + eye.w * 0.7);
    float breeze = sin(vPosition.x * 0.17 + 1.7 * bend);
    float gust = smoothstep(0.3, 0.9, breeze * 0.7 + ripple * 0.25);
    // The woods on the far shore are of uneven height, and pass by as slowly in the water as above it.
    float crowns = 1.0 + 0.3 * sin((toEye.x + toEye.z) * 30.0 - (eye.x + eye.z) * 0.2 + 2.0 * bend);
    float glance = mix(0.25, 0.95, shallow * shallow * shallow) + ripple * 0.03;
    vec3 light = mix(deep, mirrored(steep + ripple * (0.007 + 0.007 * breeze), crowns), glance);
    light = mix(light, skyMiddle.rgb, gust * 0.35 * min(traits.z, 1.0));
    // The light is already in these colours, so that of the surface is taken out again.
    result = plain(pow(light * grading.x, vec3(1.0 / 2.2)) / max(vNormal, vec3(0.05)));
}
#else
#include "sky.glsl"
#include "mirror.glsl"

void main() {
    vec3 toEye = normalize(eye.xyz - vPosition);
    float away = distance(eye.xyz, vPosition);
    float wind = min(traits.z, 1.0);
    vec2 at = vPosition.zx;
    float drift = eye.w * 0.02;
    vec2 waves = texture(detailTexture, at * vec2(0.02, 0.05) + drift).xy + texture(detailTexture, at * vec2(0.06, 0.17) + 0.3 - drift).xy - 1.0;
    vec2 ripples = texture(detailTexture, at * vec2(0.21, 0.33) + vec2(drift * 2.3, -drift * 1.7), 2.5).xy * 2.0 - 1.0;
    vec3 normal = normalize(vec3(waves.x * 0.16 * wind + ripples.x * 0.02, 1.0, waves.y * 0.10 * wind + ripples.y * 0.02));

    // The ground shows through where it is shallow.
    vec2 here = gl_FragCoord.xy / vec2(textureSize(picture, 0));
    vec3 seen = inPicture(vPosition);
    vec2 bent = here + normal.xz * vec2(0.25, 0.5) * min(1.0, 3.0 / away);
    float through = standsAt(bent) - seen.z;
    if (through < 0.0) {
        bent = here;
        through = standsAt(here) - seen.z;
    }
    through *= away / seen.z;
    float sun = sunlight(vPosition, vec3(0.0, 1.0, 0.0));
    vec3 deep = waterColor.rgb * 0.55 * mix(0.62, 1.0, sun);
    vec3 body = through < 0.0 ? deep : mix(deep, textureLod(picture, bent, 0.0).rgb * mix(vec3(1.0), waterColor.rgb, 0.35), exp(-through / waterColor.w));

    vec3 way = reflect(-toEye, normal);
    way.y = abs(way.y);
    vec4 found = mirroredPicture(vPosition, way);
    vec3 light = mix(openMirror(way), found.rgb, found.a);
    float glance = mix(0.16, mix(0.96, 0.80, wind), pow(1.0 - max(dot(toEye, normal), 0.0), 3.0));
    light = mix(body, light, glance);

    // Gusts of wind lay bright streaks across it, and crests catch the sun.
    vec2 gusts = texture(detailTexture, at * vec2(0.0030, 0.021) + drift * 0.1).xy;
    light = mix(light, skyMiddle.rgb * 1.08, smoothstep(0.50, 0.66, gusts.y) * 0.30 * wind);
    float crest = smoothstep(0.30, 0.75, waves.x + waves.y + ripples.x * 0.9 + ripples.y * 0.5);
    light += sunColor.rgb * sun * crest * 0.35 * wind * smoothstep(90.0, 12.0, away);

    // Whatever stands in the water has a dark rim and, where waves beat against it, foam; so have the banks. From afar nobody sees it.
    if (away < 60.0) {
        float smaller = log2(away * 0.55);
        float froth = textureLod(detailTexture, at * vec2(0.9, 1.1) + vec2(drift * 1.5, drift), smaller).x + textureLod(detailTexture, at * vec2(0.5, 0.6) - drift, smaller).y - 1.0;
        float near = crowded(max(0.2, away * 0.0040));
        light *= 1.0 - 0.3 * smoothstep(0.0, 0.25, near);
        float foam = smoothstep(0.05, 0.22, near * (1.0 + 0.8 * clamp(froth * 1.6, -0.5, 1.0)));
        if (through > 0.0) foam = max(foam, smoothstep(0.05 + 0.05 * froth, 0.01, through * toEye.y));
        light = mix(light, (hemisphere(vec3(0.0, 1.0, 0.0)) + sunColor.rgb * sun / 3.1416) * 0.65, foam * mix(0.12, 0.85, wind) * smoothstep(60.0, 45.0, away));
    }
    result = vec4(inFog(light, vPosition), vDistance);
}
#endif
