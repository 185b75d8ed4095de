/*
 * Puts the player and the opponent on the stage and fills the boxes for choosing a bike and
 * showing the level. SpawnBikes, ReSpawnPlayerBike and OnBikeChanged gather looks and moods and
 * pass them to Show, which compares them with _shown and touches the stage only if something
 * differs. The moods follow CurrentState, so the riders have to be shown again after it changes.
 */
using System.Globalization;

namespace Brackenride;

// The two on the stage behind the page, their bikes, and the level that they race on.
public sealed partial class PVPUI
{
    const int Player = 0, Opponent = 1;

    /// <summary>There only before the race.</summary>
    public SceneObject BikeSelectionBox = null!, LevelBox = null!;

    public Text BikeName = null!, LevelName = null!;
    public Sign BikeLevel = null!, LevelCode = null!;
    public Image LevelPhoto = null!;
    public GenericButton PreviousBike = null!, NextBike = null!;

    /// <summary>Absent where the page is looked at alone.</summary>
    internal VersusStage? Stage;

    /// <summary>Who is there already.</summary>
    readonly (BikeLook Bike, RiderLook Rider, RaceMood Mood)?[] _shown = new (BikeLook, RiderLook, RaceMood)?[2];

    RaceMood PlayerMood => CurrentState switch { PVPUIState.Won => RaceMood.Won, PVPUIState.Lost => RaceMood.Lost, _ => RaceMood.Ready };

    /// <summary>
    /// The mirror of the player's mood: his victory is the opponent's defeat.
    /// </summary>
    RaceMood OpponentMood => CurrentState switch { PVPUIState.Won => RaceMood.Lost, PVPUIState.Lost => RaceMood.Won, _ => RaceMood.Ready };

    public void SpawnBikes()
    {
        ReSpawnPlayerBike();
        if (data is not null)
        {
            Log.Info("[PVPUI] Spawn Opponent bike: " + BikeDataManager.Instance.GetBikeDataForBike(data.Bike).Name);
            Show(Opponent, ItemDataManager.Instance.GetWornSkinForBike(data.Bike, data.BikeSkin).Look, data.Profile.Look(), OpponentMood);
            return;
        }
        Log.Info("[PVPUI] Data null, not spawning opponent bike yet");
        // Without data an opponent left from before is taken off the stage. His entry is emptied
        // as well, or Show would take the same opponent for present when he comes back.
        if (_shown[Opponent] is null) return;
        Stage?.Clear(Opponent);
        _shown[Opponent] = null;
    }

    public void ReSpawnPlayerBike() =>
        Show(Player, ItemDataManager.Instance.GetWornSkinForBike(BikeDataManager.Instance.CurrentBike).Look,
            RiderTemplates.LookOf(RiderTemplates.Chosen), PlayerMood);

    public void OnBikeChanged()
    {
        ReSpawnPlayerBike();
        ShowBikeName();
    }

    /// <summary>After the race there is nothing to choose any more, nor a level to look forward to.</summary>
    public void SetBikeSelection(bool isActive)
    {
        BikeSelectionBox.SetActive(isActive);
        ShowBikeName();
        var levels = LevelDataManager.Instance;
        // The level box needs an active selection, an opponent's data and a level that exists
        // here; if one is missing it is hidden and its old content stays untouched.
        var level = isActive && data is not null && levels.DoesLevelExist(data.LevelId) ? levels.GetLevelData(data.LevelId) : null;
        LevelBox.SetActive(level is not null);
        if (level is not null) (LevelName.Value, LevelCode.Value, LevelPhoto.Sprite) = (level.LevelName, level.LevelCode, LevelPhotos.Of(level));
    }

    void ShowBikeName()
    {
        var bikes = BikeDataManager.Instance;
        BikeName.Value = bikes.GetBikeDataForBike(bikes.CurrentBike).Name;
        // Upgrades count from 0 but are shown from 1, so a bike without any reads LVL 1.
        BikeLevel.Value = string.Create(CultureInfo.InvariantCulture, $"LVL {bikes.GetUpgradeLevelForBike(bikes.CurrentBike) + 1}");
        var hasChoice = bikes.GetOwnedBikes().Count > 1;
        PreviousBike.SceneObject.SetActive(hasChoice);
        NextBike.SceneObject.SetActive(hasChoice);
    }

    void RideNextBike(int step)
    {
        // Sorted, so that the arrows step through the bikes in a fixed order, whatever order they
        // are stored in.
        var (bikes, owned) = (BikeDataManager.Instance, LocalDataManager.Instance.PlayerBikes.Order().ToArray());
        var at = Array.IndexOf(owned, (int)bikes.CurrentBike);
        // Adding the length keeps the index from going negative. With three bikes, a step of -1
        // from the first gives (0 - 1 + 3) % 3 = 2, the last, and +1 from the last gives 0. At
        // least one bike must be owned, or the remainder divides by zero.
        bikes.SetCurrentBike((Bike)owned[(at + step + owned.Length) % owned.Length]);
    }

    void Show(int side, BikeLook bike, RiderLook rider, RaceMood mood)
    {
        // Without a stage nothing is remembered either, so the first call after one is set does
        // show the rider.
        if (Stage is null || _shown[side] == (bike, rider, mood)) return;
        _shown[side] = (bike, rider, mood);
        // The race will want it, and has no time to take it.
        Faces.Of(rider);
        // The mood applies to whoever stands on that side, so the rider is placed first.
        Stage.Show(side, bike, rider);
        Stage.Feel(side, mood);
    }
}
