namespace Brackenride;

/// <summary>What riders look like of whom only a profile is known.</summary>
static class ProfileLook
{
    /// <summary>The riders that stand for all men and all women.</summary>
    const int Man = 0, Woman = 2;

    public static RiderLook Look(this PlayerProfileSimple? profile) => Of(profile?.IsMale ?? true, profile?.Items);

    public static RiderLook Look(this PlayerProfileExtended? profile) => Of(profile?.IsMale ?? true, profile?.Items);

    static RiderLook Of(bool isMale, int[]? items)
    {
        var rider = RiderLooks.Of(isMale ? Man : Woman);
        return ItemDataManager.Instance?.Dress(rider, items) ?? rider;
    }
}
