namespace Brackenride;

/// <summary>The ground along the level at one moment: heights and slopes, and the places where it breaks off or steps up or down.</summary>
sealed class GroundView
{
    public const float Spacing = 0.5f;
    public const int Count = (int)((GroundAhead.Behind + GroundAhead.Ahead) / Spacing) + 1;

    const float WidestSlit = 0.4f;

    readonly GroundSample[] _samples = new GroundSample[Count];
    readonly float[] _breaks = new float[Count];
    readonly GroundBreak[] _breakList = new GroundBreak[Count];
    float _first;
    int _breakCount;

    /// <summary>Breaks in the ground in riding order.</summary>
    public ReadOnlySpan<GroundBreak> Breaks => _breakList.AsSpan(0, _breakCount);

    public float Lowest { get; private set; }

    public float End => PlaceOf(Count - 1);

    public ref GroundSample this[int sample] => ref _samples[sample];

    public float PlaceOf(int sample) => _first + sample * Spacing;

    public void Begin(float first) => (_first, Lowest) = (first, float.MaxValue);

    /// <summary>Where the ground breaks between a sample and the next one; not a number where it goes on.</summary>
    public void SetBreak(int sample, float place) => _breaks[sample] = place;

    /// <summary>All samples and breaks are there.</summary>
    public void Finish()
    {
        _breakCount = 0;
        for (var i = 0; i < Count; i++)
        {
            if (_samples[i].IsThere) Lowest = Math.Min(Lowest, _samples[i].Height);
            if (i == Count - 1 || float.IsNaN(_breaks[i])) continue;
            TryGet(_breaks[i] - 0.01f, out var before);
            TryGet(_breaks[i] + 0.01f, out var after);
            _breakList[_breakCount++] = new GroundBreak(_breaks[i], before, after);
        }
    }

    public void CopyFrom(GroundView other)
    {
        Begin(other._first);
        other._samples.CopyTo(_samples, 0);
        other._breaks.CopyTo(_breaks, 0);
    }

    /// <summary>Lays a deck over what is there.</summary>
    public void Lay(float from, float to, in GroundSample deck)
    {
        var begin = Math.Max(0, (int)MathF.Ceiling((from - _first) / Spacing));
        var end = Math.Min(Count - 1, (int)MathF.Floor((to - _first) / Spacing));
        if (begin > end) return;
        // Wheels don't notice the slit between a deck and the track, wherever the samples fall.
        if (begin > 1 && !_samples[begin - 1].IsThere && _breaks[begin - 2] > from - WidestSlit) begin--;
        if (end < Count - 2 && !_samples[end + 1].IsThere && _breaks[end + 1] < to + WidestSlit) end++;
        for (var i = begin; i <= end; i++)
            if (!_samples[i].IsThere || _samples[i].Height < deck.Height) _samples[i] = deck;
        for (var i = Math.Max(0, begin - 1); i <= end && i < Count - 1; i++)
            _breaks[i] = IsBreak(_samples[i], _samples[i + 1]) ? Math.Clamp(i < begin ? from : to, PlaceOf(i), PlaceOf(i + 1)) : float.NaN;
    }

    /// <summary>False where there is no ground.</summary>
    public bool TryGet(float place, out GroundSample ground)
    {
        var at = Math.Clamp((place - _first) / Spacing, 0, Count - 1.001f);
        var i = (int)at;
        ref var a = ref _samples[i];
        ref var b = ref _samples[i + 1];
        if (float.IsNaN(_breaks[i]))
        {
            var t = at - i;
            ground = new GroundSample(a.IsThere, a.Height + (b.Height - a.Height) * t, a.Slope + (b.Slope - a.Slope) * t);
        }
        else if (place < _breaks[i])
        {
            ground = a with { Height = a.Height + a.Slope * (place - _first - i * Spacing) };
        }
        else
        {
            ground = b with { Height = b.Height + b.Slope * (place - _first - (i + 1) * Spacing) };
        }
        return ground.IsThere;
    }

    /// <summary>Whether a lip that throws the bike upwards comes within a moment: brakes would spoil the flight.</summary>
    public bool IsLipNear(float place, float speed)
    {
        const float seconds = 0.4f, risingSlope = 0.08f;
        foreach (ref readonly var found in Breaks)
            if (found.Place > place && found.Before is { IsThere: true, Slope: > risingSlope }) return found.Place - place < seconds * speed;
        return false;
    }

    /// <summary>The next place ahead where the ground ends or steps up.</summary>
    public float? NextObstacle(float place)
    {
        const float sight = 30;
        foreach (ref readonly var found in Breaks)
            if (found.Place > place && found.Place < place + sight && found.Before.IsThere && (!found.After.IsThere || found.StepUp > 0)) return found.Place;
        return null;
    }

    /// <summary>For a new run-up: who rolls back faster needs more of it.</summary>
    public bool HasRoomBehind(float place, float speedBack)
    {
        const float room = 2.7f, braking = 8, deepestDrop = 0.8f, highestStep = 0.2f;
        var needed = room + (speedBack > 0 ? speedBack * speedBack / (2 * braking) : 0);
        foreach (ref readonly var found in Breaks)
            if (found.Place < place && found.Place > place - needed && (!found.Before.IsThere || found.StepUp is > deepestDrop or < -highestStep)) return false;
        return true;
    }

    public static bool IsBreak(in GroundSample a, in GroundSample b)
    {
        if (a.IsThere != b.IsThere) return true;
        return a.IsThere && MathF.Abs(a.Height - b.Height) > 0.1f + Spacing * Math.Max(MathF.Abs(a.Slope), MathF.Abs(b.Slope));
    }
}
