namespace Brackenride;

/// <summary>The pieces of music. They are long, so only the one that plays is in memory; the others wait in their files.</summary>
sealed class MusicShelf(IReadOnlyDictionary<AudioClip, SoundRecipe> pieces)
{
    readonly Lock _hands = new();
    readonly List<AudioClip> _unmade = [];
    CacheFolder? _files;
    volatile AudioClip? _playing;

    /// <summary>Brings a piece without keeping the caller waiting, and puts the one before away.</summary>
    public Task Play(AudioClip piece)
    {
        _playing = piece;
        return Task.Run(Tidy);
    }

    /// <summary>Makes the pieces that have no file yet. One that already plays, in silence, comes first.</summary>
    public void Stock(CacheFolder files)
    {
        lock (_hands)
        {
            _files = files;
            _unmade.AddRange(pieces.Keys.Where(p => !IsKept(p)));
        }
        Tidy();
        while (_unmade.Count > 0)
        {
            var next = _unmade.Find(p => p == _playing) ?? _unmade[0];
            SoundLibrary.Bring(pieces[next], next, files);
            lock (_hands) _unmade.Remove(next);
            Tidy();
        }
    }

    void Tidy()
    {
        lock (_hands)
        {
            if (_files is null) return;
            foreach (var (piece, recipe) in pieces)
            {
                if (piece != _playing)
                {
                    if (IsKept(piece)) piece.Empty();
                }
                else if (!piece.IsReady && !_unmade.Contains(piece))
                {
                    if (SoundLibrary.Read(recipe, _files) is { } samples) piece.Fill(samples);
                    else SoundLibrary.Bring(recipe, piece, _files);
                }
            }
        }
    }

    bool IsKept(AudioClip piece) => SoundLibrary.IsKept(pieces[piece], _files!);
}
