namespace Brackenride;

/// <summary>Tells a scripted rider when to back up for a new run-up, and makes him bolder with each try at the same place.</summary>
sealed class StuckSense
{
    const float ShortestBackUp = 0.7f;
    const float LongestBackUp = 4;

    /// <summary>Seconds at one place after which there is no hope left.</summary>
    const float LongestTry = 20;

    float _farthest;
    float _sinceFarthest;
    float _progress;
    float _sinceProgress;
    float _backingUpFor;
    float _hardPlace;
    int _tries;

    /// <summary>Edges count for their price divided by this.</summary>
    public float Boldness => 1 + 0.5f * _tries;

    public bool IsHopeless => _sinceFarthest > LongestTry;

    public void Forget()
    {
        _progress = _farthest = float.NegativeInfinity;
        _sinceFarthest = _sinceProgress = _backingUpFor = 0;
        _tries = 0;
    }

    /// <param name="isWaiting">For a deck: he isn't stuck, and when it comes he has to ride off at once.</param>
    public bool ShouldBackUp(float place, float speed, bool isWaiting, bool plansToStop, bool hasRoomBehind)
    {
        _sinceFarthest += ScriptedRider.SecondsPerDecision;
        if (place > _farthest + 1) (_farthest, _sinceFarthest) = (place, 0);
        if (_tries > 0 && place > _hardPlace + 4) _tries = 0;
        if (_backingUpFor > 0) return GoOn(place, plansToStop, hasRoomBehind);

        _sinceProgress = isWaiting ? 0 : _sinceProgress + ScriptedRider.SecondsPerDecision;
        if (place > _progress + 0.7f)
        {
            _progress = place;
            _sinceProgress = 0;
        }
        if (_sinceProgress < 1.3f && !(plansToStop && speed < 1.5f)) return false;

        _hardPlace = Math.Max(_tries > 0 ? _hardPlace : place, place);
        _tries++;
        _backingUpFor = ScriptedRider.SecondsPerDecision;
        return hasRoomBehind;
    }

    bool GoOn(float place, bool plansToStop, bool hasRoomBehind)
    {
        _backingUpFor += ScriptedRider.SecondsPerDecision;
        if (_backingUpFor < LongestBackUp && hasRoomBehind && (_backingUpFor < ShortestBackUp || plansToStop)) return true;
        _backingUpFor = _sinceProgress = 0;
        _progress = place;
        return false;
    }
}
