// What holds for a whole picture. The order is that of FrameConstants.
layout(std140) uniform Frame {
    mat4 view;
    mat4 projection;
    mat4 nearShadowMatrix;
    mat4 farShadowMatrix;
    vec4 eye;              // w: seconds since the start
    vec4 cameraRight;      // as long as half the picture is wide at a distance of 1
    vec4 cameraUp;         // as long as half the picture is high at a distance of 1
    vec4 cameraForward;
    vec4 sunDirection;
    vec4 sunColor;
    vec4 ambientSky;
    vec4 ambientHorizon;
    vec4 ambientGround;
    vec4 fogColor;
    vec4 fogGlow;
    vec4 fog;              // density, falloff with height, height of full density, limit
    vec4 cover;            // w: how much of it
    vec4 coverSlope;       // x, y: where it begins and is whole; z: farthest distance that alpha holds; w: height of the open water
    vec4 dirtTint;
    vec4 rockTint;
    vec4 waterColor;       // w: metres that one sees into it
    vec4 skyZenith;        // w: amount of clouds
    vec4 skyMiddle;
    vec4 skyHorizon;
    vec4 skyGlow;          // w: how dark it is
    vec4 cloudLit;
    vec4 cloudDark;
    vec4 grading;          // exposure, saturation, contrast, number of lamps
    vec4 darkTint;
    vec4 lightTint;
    vec4 veilColor;        // of the fog in front of the haze; w: whether there is any
    vec4 veil;             // mode, density, start, one over its depth
    vec4 seenAir;          // these four in sRGB: at low quality no pixel should have to work that out
    vec4 seenCover;
    vec4 seenDirt;
    vec4 seenRock;
    vec4 lampPlaces[8];    // w: reach
    vec4 lampLights[8];
    vec4 lampAims[8];      // w: 1 for a spotlight
};
