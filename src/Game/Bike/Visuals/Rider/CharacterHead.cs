namespace Brackenride;

/// <summary>A head item in its two cuts, of which the rider's body type wears one.</summary>
public sealed class CharacterHead : Component
{
    /// <summary>The male one, then the female one.</summary>
    public List<SceneObject> HeadChoises = [];

    /// <summary>The same for menus, where there are any.</summary>
    public List<SceneObject>? HeadChoisesMenu;

    public void SetHeadTo(bool isMale)
    {
        Choose(HeadChoises, isMale);
        if (HeadChoisesMenu is not { Count: >= 2 } || LevelController.Instance is { GameState: not GameState.Null }) return;
        foreach (var head in HeadChoises) head.SetActive(false);
        Choose(HeadChoisesMenu, isMale);
    }

    public void DisableBothHeads()
    {
        foreach (var head in HeadChoises) head.SetActive(false);
        if (HeadChoisesMenu is null) return;
        foreach (var head in HeadChoisesMenu) head.SetActive(false);
    }

    static void Choose(List<SceneObject> heads, bool isMale)
    {
        heads[0].SetActive(isMale);
        heads[1].SetActive(!isMale);
    }
}
