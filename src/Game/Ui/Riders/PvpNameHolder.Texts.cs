/*
 * Fills a name plate from a player's profile or from plain values. Setting the time or the
 * trophies ends with handing the whole holder to NamePlates; setting name and flag does not.
 */
namespace Brackenride;

public sealed partial class PvpNameHolder
{
    public void SetTime(string text, bool enable)
    {
        Time.Value = text;
        NamePlates.MakeRoomForTime(this, enable);
    }

    /// <param name="profile">None hides name and flag.</param>
    public void SetNameAndFlag(PlayerProfileSimple? profile)
    {
        Name.SceneObject.SetActive(profile is not null);
        FlagImage.SceneObject.SetActive(profile is not null);
        if (profile is null) return;
        SetNameAndFlag(useProfanityFilter ? ProfanityFilter.GetProfanityFilteredName(profile.Name.ShownName()) : profile.Name.ShownName(), profile.Flag);
    }

    /// <summary>
    /// Writes the name just as given: the profanity filter and the showing of hidden elements are
    /// left to the overload that takes a profile.
    /// </summary>
    public void SetNameAndFlag(string name, string? flag) => (Name.Value, FlagImage.Sprite) = (name, GameData.Instance.GetFlagSprite(flag));

    /// <param name="amount">Less than none hides them.</param>
    public void SetTrophies(int amount)
    {
        trophyParent.SetActive(amount >= 0);
        // Below zero the old text stays as it was, under a hidden parent; 0 still counts as an
        // amount and is shown.
        if (amount >= 0) Trophies.Value = Helpers.FormatAmount(amount);
        NamePlates.PlaceName(this);
    }
}
