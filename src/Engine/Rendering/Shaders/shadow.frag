in vec2 vUv;

#ifdef CUT
uniform sampler2D mainTexture;
#endif

void main() {
#ifdef CUT
    if (texture(mainTexture, vUv).a < 0.5) discard;
#endif
}
