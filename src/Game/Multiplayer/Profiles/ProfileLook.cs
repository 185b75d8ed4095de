namespace Brackenride;

/// <summary>What riders look like of whom only a profile is known.</summary>
static class ProfileLook
{
    public static RiderLook Look(this PlayerProfileSimple? profile) => Of(profile?.IsMale ?? true, profile?.Items);

    public static RiderLook Look(this PlayerProfileExtended? profile) => Of(profile?.IsMale ?? true, profile?.Items);

    static RiderLook Of(bool isMale, int[]? items)
    {
        var rider = RiderLooks.Someone(isMale);
        return ItemDataManager.Instance?.Dress(rider, items) ?? rider;
    }
}
