/*
 * Swaps the global fog, and if wished the ambient light, while the bike is inside a trigger. The
 * first entry saves the air as it was; each fade then runs between that copy and the zone's own
 * values. The trigger callbacks only choose the direction and reset the timer, and OnUpdate moves
 * the fade on until the timer reaches the transition time. A checkpoint or the end of the
 * component sets the air directly through Show, past the fade.
 */
using Ease = Brackenride.EasingFunction.Ease;

namespace Brackenride;

/// <summary>A place with fog of its own: it closes in round the bike that comes, and lifts again when that has left.</summary>
public sealed class FogChanger : Component
{
    /// <summary>sRGB.</summary>
    public Vector3 fogColor;

    /// <summary>Metres.</summary>
    public float startDistance = 1, endDistance = 200;

    /// <summary>
    /// Has to be above 0 for a fade to run, since OnUpdate returns at once when the timer has
    /// reached it.
    /// </summary>
    public float transitionTimeInSeconds = 1;
    public Ease Easing;

    /// <summary>It is there at once. It always lifts slowly.</summary>
    public bool inTransitionImmediate;

    /// <summary>
    /// When this is off, the three colours are still blended with the fog, but Show leaves them
    /// out.
    /// </summary>
    public bool affectAmbientLight;
    public Vector3 skyColor, equatorColor, groundColor;

    /// <summary>
    /// Valid only once hasOriginalBeenInitialized is set; until then it holds default values that
    /// must not be shown.
    /// </summary>
    Air _original;
    bool hasOriginalBeenInitialized, alreadyInFog, alreadyClear;
    Fade _fade;
    float timeSinceStarted;

    /// <summary>
    /// Nothing sets it back to None after a fade: the timer marks the end, and the direction stays.
    /// </summary>
    enum Fade { None, ToFog, ToOriginal }

    /// <summary>
    /// Built anew from the public fields at each read, so a change to them shows in a running fade.
    /// </summary>
    Air Own => new(new Fog(FogMode.Linear, fogColor, startDistance, endDistance), skyColor, equatorColor, groundColor);

    public void SetFogToChangerValues() => Show(Own, affectAmbientLight);

    protected override void OnStart() => LevelController.Instance.OnCheckpointActivated += OnCheckpoint;

    protected override void OnDestroy()
    {
        // The next level has air of its own.
        if (hasOriginalBeenInitialized) Show(_original, affectAmbientLight);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Helpers.IsBike(other)) return;
        // Cleared even when the fog is already there, so that the next exit counts again.
        alreadyClear = false;
        // Further bike colliders that enter must not restart the fade.
        if (alreadyInFog) return;

        // Taken once only. At a later entry the air may still be halfway through a fade, and that
        // mixture would become the original.
        if (!hasOriginalBeenInitialized) (_original, hasOriginalBeenInitialized) = (Air.Now, true);
        (alreadyInFog, _fade, timeSinceStarted) = (true, Fade.ToFog, 0);
        if (!inTransitionImmediate) return;
        // A full timer keeps OnUpdate from fading over the values shown here.
        timeSinceStarted = transitionTimeInSeconds;
        SetFogToChangerValues();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (!Helpers.IsBike(other)) return;
        alreadyInFog = false;
        // The first exit starts the lifting; later ones are ignored until an entry clears the
        // flag.
        if (alreadyClear) return;
        (alreadyClear, _fade, timeSinceStarted) = (true, Fade.ToOriginal, 0);
    }

    protected override void OnUpdate()
    {
        if (_fade == Fade.None || timeSinceStarted >= transitionTimeInSeconds) return;

        timeSinceStarted += Time.Delta;
        var (from, to) = _fade == Fade.ToFog ? (_original, Own) : (Own, _original);
        // Clamped after the easing, so a curve that overshoots can't push colours or distances
        // past either end.
        var share = EasingFunction.Ease01(Easing, timeSinceStarted / transitionTimeInSeconds).Clamp01();
        // The last step shows the target itself, because Between gives linear fog even where the
        // original had none.
        Show(timeSinceStarted >= transitionTimeInSeconds ? to : Air.Between(from, to, share), affectAmbientLight);
    }

    /// <summary>Who comes back inside the fog never saw it lift.</summary>
    void OnCheckpoint()
    {
        // Without an entry so far, nothing was changed and there is no original to go back to.
        if (!hasOriginalBeenInitialized) return;
        if (GetComponent<Collider>() is { } zone && LevelController.Instance is { } run && zone.Bounds.Contains(run.CheckpointPosition))
        {
            SetFogToChangerValues();
            return;
        }
        (alreadyInFog, alreadyClear, _fade, timeSinceStarted) = (false, false, Fade.ToOriginal, 0);
        // The light isn't touched here; the fade to the original, started just above, carries it
        // back where it is affected.
        Show(_original, withLight: false);
    }

    static void Show(in Air wanted, bool withLight)
    {
        var air = Atmosphere.Current;
        air.Fog = wanted.Fog;
        if (withLight) (air.AmbientSky, air.AmbientHorizon, air.AmbientGround) = (wanted.Sky, wanted.Equator, wanted.Ground);
    }

    /// <summary>What a fade changes.</summary>
    readonly record struct Air(Fog Fog, Vector3 Sky, Vector3 Equator, Vector3 Ground)
    {
        /// <summary>Metres, beyond all that one can see: from there fog comes where there was none.</summary>
        const float OutOfSight = 1000;

        public static Air Now =>
            new(Atmosphere.Current.Fog, Atmosphere.Current.AmbientSky, Atmosphere.Current.AmbientHorizon, Atmosphere.Current.AmbientGround);

        public static Air Between(in Air from, in Air to, float share)
        {
            // Each side without fog borrows the colour of the other, so only the distances change.
            // Halfway from no fog to one from 1 to 200 metres, it starts at 500.5 and ends at 850.
            var (near, far) = (Drawn(from.Fog, to.Fog), Drawn(to.Fog, from.Fog));
            var fog = new Fog(FogMode.Linear, Vector3.Lerp(near.Color, far.Color, share),
                float.Lerp(near.Start, far.Start, share), float.Lerp(near.End, far.End, share));
            return new Air(fog, Vector3.Lerp(from.Sky, to.Sky, share), Vector3.Lerp(from.Equator, to.Equator, share),
                Vector3.Lerp(from.Ground, to.Ground, share));
        }

        static Fog Drawn(in Fog fog, in Fog other) => fog.Mode == FogMode.None ? new Fog(FogMode.Linear, other.Color, OutOfSight, OutOfSight * 1.5f) : fog;
    }
}
