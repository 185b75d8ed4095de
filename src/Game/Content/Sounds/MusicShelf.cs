namespace Brackenride;

/// <summary>The pieces of music. They are long, so they are packed, and only the one that plays is in memory; the others wait in their files.</summary>
sealed class MusicShelf(IReadOnlyDictionary<AudioClip, SoundRecipe> pieces)
{
    readonly Lock _hands = new();
    CacheFolder? _files;

    /// <summary>Replaced whole at each change: the game asks in the middle of a frame, and can't wait until hands are free.</summary>
    volatile AudioClip[] _unmade = [];

    volatile AudioClip? _playing, _inWork;

    /// <summary>Whether a piece can be heard at once, or sooner than others.</summary>
    public bool IsAtHand(AudioClip piece) => !_unmade.Contains(piece) || piece == _inWork;

    /// <summary>Brings a piece without keeping the caller waiting, and puts the one before away.</summary>
    public Task Play(AudioClip piece)
    {
        _playing = piece;
        return Task.Run(Tidy);
    }

    /// <summary>Makes the pieces that have no file yet. One that already plays, in silence, comes first.</summary>
    /// <param name="first">Will be heard before all others.</param>
    public void Stock(CacheFolder files, AudioClip first)
    {
        lock (_hands)
        {
            _files = files;
            _unmade = [.. pieces.Keys.OrderBy(p => p != first).Where(p => !IsKept(p))];
        }
        Tidy();
        while (_unmade.Length > 0)
        {
            var next = _inWork = Array.Find(_unmade, p => p == _playing) ?? _unmade[0];
            Make(next);
            _unmade = [.. _unmade.Where(p => p != next)];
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
                    if (_files.Read(FileOf(recipe), PackedSound.Read) is { } sound) piece.Fill(new PackedSamples(sound));
                    else Make(piece);
                }
            }
        }
    }

    void Make(AudioClip piece)
    {
        var recipe = pieces[piece];
        try
        {
            var samples = SoundLibrary.Record(recipe);
            // Packing takes seconds: somebody may be waiting for the piece, and its tapes needn't stay as long.
            piece.Fill(samples);
            Leftovers.AwaitClearing();
            var sound = PackedSound.Pack(samples);
            _files!.Write(FileOf(recipe), sound.Write);
            piece.Fill(new PackedSamples(sound));
        }
        catch (Exception error) { SoundLibrary.Miss(recipe, error); }
    }

    bool IsKept(AudioClip piece) => _files!.Has(FileOf(pieces[piece]));

    static string FileOf(SoundRecipe recipe) => recipe.Name + ".packed";
}
