#include "surface.glsl"

void main() {
    vec4 paint = texture(mainTexture, vUv) * tint;
#ifdef CUT
    if (paint.a < traits.w) discard;
#endif
#ifdef LOW
    result = vec4(paint.rgb * vColor.rgb + emission.rgb, paint.a * vColor.a);
#else
    result = vec4(pow(paint.rgb, vec3(2.2)) * vColor.rgb + emission.rgb, vDistance);
#ifdef BLENDED
    result.a = paint.a * vColor.a;
#endif
#endif
}
