namespace Brackenride;

/// <summary>The chances that the player has left, of all that he had. <see cref="LifeRows"/> make them.</summary>
public sealed class EventLivesUI : Component
{
    /// <summary>As many as there can ever be.</summary>
    public EventLifeUI[] Lives = [];

    public void SetLivesNode(int current, int max)
    {
        for (var i = 0; i < Lives.Length; i++)
        {
            Lives[i].SceneObject.SetActive(i < max);
            if (i < max) Lives[i].SetStatusNode(i < current);
        }
    }
}
