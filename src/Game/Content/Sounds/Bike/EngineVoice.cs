namespace Brackenride;

/// <summary>How an engine is built, as far as the ear can tell.</summary>
public enum EngineVoice
{
    /// <summary>One large cylinder.</summary>
    Single,

    /// <summary>Two in a V that fire unevenly, and a long pipe: potato, potato.</summary>
    Vee,

    /// <summary>Two that take turns: smoother, and at the same speed an octave higher.</summary>
    Twin,
}
