namespace Brackenride;

/// <summary>How asking for newer settings has ended.</summary>
/// <param name="Time">When they were fetched; for those who asked too often, when they may ask again.</param>
public readonly record struct SettingsFetch(SettingsFetch.Ending How, DateTime Time = default)
{
    public enum Ending { Success, Canceled, Pending, Throttled, Failed }
}
