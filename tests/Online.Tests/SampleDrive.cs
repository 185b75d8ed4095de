/*
 * Builds a ride in the form that saveOpponent and challengeFriend take: JSON, zipped and written
 * as Base64, with some parts packed the same way inside it. Tests change single properties to get
 * other or spoilt rides, and Read turns the text back into a Drive.
 */
using System.IO.Compression;
using System.Text.Json;

namespace Brackenride.Online.Tests;

/// <summary>A ride as games send it, of two samples; each part can be spoilt.</summary>
sealed record SampleDrive
{
    public int Level { get; init; } = 3;
    public double Seconds { get; init; } = 30;
    public int Bike { get; init; } = 1;
    public string Rider { get; init; } = "Rider";
    public string Flag { get; init; } = "fi";
    public int Trophies { get; init; } = 500;
    public string Times { get; init; } = "20_40";
    public string Heights { get; init; } = "150_";
    public string Places { get; init; } = "12_3";
    public string Angles { get; init; } = "32_-52";
    public string Inputs { get; init; } = "q_r";
    /// <summary>
    /// Null leaves K an empty string; a number is packed on its own.
    /// </summary>
    public int? FirstFall { get; init; }
    public string? Corrections { get; init; }

    public string Text => Pack(new
    {
        T = (int)(Seconds * 1000), K = FirstFall is { } moment ? Pack(moment) : "",
        D = Pack(new { T = Times, Y = Heights, Z = Places, A = Angles, I = Inputs }),
        P = Pack(new { N = Rider, F = Flag, M = true, I = new int[6] }), B = Bike, S = 0, L = Level, Tr = Trophies, E = Corrections,
    });

    public Drive Drive => Read(Text);

    public static Drive Read(string text) => Online.Drive.Read(Convert.FromBase64String(text));

    public static string Pack(object value)
    {
        using var packed = new MemoryStream();
        // The zip stream has to be closed before the bytes are taken, or the end of the data would
        // be missing. ToArray still works on the closed MemoryStream.
        using (var zip = new GZipStream(packed, CompressionLevel.Fastest)) JsonSerializer.Serialize(zip, value);
        return Convert.ToBase64String(packed.ToArray());
    }
}
