namespace Brackenride;

/// <summary>The ad units of one instance, named as they are sent.</summary>
public sealed class AndroidNAConfig(params string[] ids)
{
    public readonly string[] ids = ids;
}
