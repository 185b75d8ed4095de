#include "surface.glsl"

void main() {
    vec4 paint = texture(mainTexture, vUv) * tint;
#ifdef CUT
    if (paint.a < traits.w) discard;
#endif
#ifdef LOW
    result = vec4(paint.rgb * vColor.rgb + emission.rgb, paint.a * vColor.a);
#else
    vec3 light = pow(paint.rgb, vec3(2.2)) * vColor.rgb + emission.rgb;
    result = vec4(mix(light, veilColor.rgb, veilAmount(distance(vPosition, eye.xyz))), vDistance);
#ifdef BLENDED
    // Mist hides it by showing what lies behind, which is as misty.
    result = vec4(light, paint.a * vColor.a * (1.0 - veilAmount(distance(vPosition, eye.xyz))));
#endif
#endif
}
