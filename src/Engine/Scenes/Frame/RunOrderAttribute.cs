namespace Brackenride.Engine;

/// <summary>Places a type of component before (negative) or after (positive) the others in each phase of a frame.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
