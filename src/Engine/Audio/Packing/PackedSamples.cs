using Concentus;

namespace Brackenride.Engine;

/// <summary>Plays a packed sound, of which only the moment that is being heard is ever unpacked.</summary>
public sealed class PackedSamples(PackedSound sound)
    : AudioSamples(new short[HeldPackets * PackedSound.PacketFrames * sound.Channels], sound.Channels, sound.Frames)
{
    const int HeldPackets = 4;

    readonly IOpusDecoder _decoder = OpusCodecFactory.CreateDecoder(AudioClip.Rate, sound.Channels);
    readonly short[] _packet = new short[PackedSound.PacketFrames * sound.Channels];

    /// <summary>How many frames lie unpacked, one behind the other.</summary>
    int _held;

    /// <summary>The next packet, how much of it is to be left out, and the frame that comes then.</summary>
    int _next = -1, _leftOut, _frame;

    internal override void Unpack(int from, int count)
    {
        from = (from + Frames) % Frames;
        var passed = from < First ? from - First + Frames : from - First;
        if (passed + count <= _held) return;

        if (_next < 0 || passed > _held)
        {
            GoTo(from);
            passed = _held = 0;
        }
        _held -= passed;
        Array.Copy(Values, passed * Channels, Values, 0, _held * Channels);
        First = from;
        while (_held < count) UnpackNext();
    }

    void UnpackNext()
    {
        Decode(_next++);
        var count = Math.Min(PackedSound.PacketFrames - _leftOut, Frames - _frame);
        Array.Copy(_packet, _leftOut * Channels, Values, _held * Channels, count * Channels);
        (_held, _frame, _leftOut) = (_held + count, _frame + count, 0);
        if (_frame == Frames) GoTo(0);
    }

    void GoTo(int frame)
    {
        _frame = frame;
        (_next, _leftOut) = Math.DivRem(frame + sound.Delay, PackedSound.PacketFrames);
        _decoder.ResetState();
        for (var runUp = 0; runUp < PackedSound.RunUp; runUp++) Decode(_next++);
    }

    void Decode(int packet)
    {
        try { _decoder.Decode(sound[packet], _packet, PackedSound.PacketFrames); }
        catch (Exception)
        {
            // Whatever is wrong with the file costs a moment of music, and not the sound of the whole game.
            Array.Clear(_packet);
        }
    }
}
