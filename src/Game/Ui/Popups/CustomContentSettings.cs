namespace Brackenride;

/// <summary>How a window shows one kind of page. Those of one kind and title count as the same.</summary>
/// <param name="Content">Carries a <see cref="BaseCustomContent"/>; it fills the window below its title.</param>
public sealed record CustomContentSettings(CustomContentType Type, Template Content)
{
    public string Title { get; init; } = "Custom";

    public bool ShowCloseButton { get; init; } = true;

    public GenericPopupUI.Style Style { get; init; } = GenericPopupUI.Style.Default;

    /// <summary>Shares of the room for windows.</summary>
    public Vector2 WindowSizePercentage { get; init; } = GenericPopupUI.DefaultWindowSizePercentage;

    public bool Equals(CustomContentSettings? other) => other is not null && (Type, Title) == (other.Type, other.Title);

    public override int GetHashCode() => HashCode.Combine(Type, Title);
}
