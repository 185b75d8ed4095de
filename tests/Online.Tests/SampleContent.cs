using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Brackenride.Online.Tests;

/// <summary>A program that brings these drives of the house's riders, all on the level of the sample drives.</summary>
sealed class SampleContent(params string[] drives) : Assembly
{
    public override Module ManifestModule => typeof(SampleContent).Module;

    public override Stream? GetManifestResourceStream(string name) => name switch
    {
        "Json/Levels_Zelph.json" => new MemoryStream(Encoding.UTF8.GetBytes("""[{"ID":3,"TargetTimeFor3Stars":30}]""")),
        "Rivals/Drives/3.json" => new MemoryStream(JsonSerializer.SerializeToUtf8Bytes(drives)),
        _ => null,
    };
}
