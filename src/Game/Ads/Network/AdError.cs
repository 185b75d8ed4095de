namespace Brackenride;

/// <summary>Why there is no ad.</summary>
public sealed record AdError(string Message)
{
    public override string ToString() => Message;
}
