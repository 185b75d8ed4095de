namespace Brackenride;

/// <summary>One of the flags to choose from. Whoever goes there with keys sees how it would look, and a click takes it.</summary>
public sealed class ChangeFlagElementUI : Component, ISelectHandler
{
    internal ChangeFlagContentUI Owner = null!;
    internal Sprite Flag = null!;

    void ISelectHandler.OnSelect(PointerEvent? by) => Owner.OnFlagSelected(Flag);

    void ISelectHandler.OnDeselect() { }

    protected override void OnCreate() => GetComponent<GenericButton>()!.AddListener(() => Owner.OnFlagPressed(Flag));
}
