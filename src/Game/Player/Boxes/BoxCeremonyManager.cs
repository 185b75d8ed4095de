namespace Brackenride;

/// <summary>Opens a reward box: each tap may make it a better one, the next opens it, and the last one takes what was in it.</summary>
public sealed class BoxCeremonyManager : Singleton<BoxCeremonyManager>
{
    const int UpgradeChances = 4;
    const float UpgradePercent = 10;

    /// <summary>Seconds after an upgrade in which a further one shows at once.</summary>
    const float RevealTime = 0.4f;

    /// <summary>By <see cref="BoxRarity"/>.</summary>
    public ChestRarityData[] chestRarities = [];

    /// <summary>The box that the player sees and taps. Its moves say when it lands, turns into a better one and opens.</summary>
    public RewardBox Model = null!;

    readonly Listeners<BoxData> _ceremonyStart = new();
    readonly Listeners<BoxData> _upgradeBoxFailed = new();
    readonly Listeners<BoxData> _upgradeBoxSuccess = new();
    readonly Listeners<BoxData> _onUIChancesUpdated = new();
    readonly Listeners<BoxData> _openBox = new();
    readonly Listeners _ceremonyClose = new();

    BoxData? _box;
    bool _isBoxOpened, _isBoxOpening, _hasHiddenUpgrade, _owesUpgradeSound;

    public event Action<BoxData> CeremonyStart { add => _ceremonyStart.Add(value); remove => _ceremonyStart.Remove(value); }

    public event Action<BoxData> UpgradeBoxFailed { add => _upgradeBoxFailed.Add(value); remove => _upgradeBoxFailed.Remove(value); }

    public event Action<BoxData> UpgradeBoxSuccess { add => _upgradeBoxSuccess.Add(value); remove => _upgradeBoxSuccess.Remove(value); }

    public event Action<BoxData> OnUIChancesUpdated { add => _onUIChancesUpdated.Add(value); remove => _onUIChancesUpdated.Remove(value); }

    /// <summary>The lid is up: the reward can be seen.</summary>
    public event Action<BoxData> OpenBox { add => _openBox.Add(value); remove => _openBox.Remove(value); }

    public event Action CeremonyClose { add => _ceremonyClose.Add(value); remove => _ceremonyClose.Remove(value); }

    public static Sprite GetBoxSpritePerRarity(BoxRarity rarity) => Pictures.Of(Enum.IsDefined(rarity) ? rarity : BoxRarity.Rare);

    /// <summary>The box is the player's from now on, even if he leaves the game over it.</summary>
    public void StartCeremony(BoxRarity rarity)
    {
        Keep(rarity);
        OpenNext();
    }

    /// <summary>Puts a box aside, to be opened later.</summary>
    public static void Keep(BoxRarity rarity) => LocalDataManager.Instance.UnopenedBoxes = [.. LocalDataManager.Instance.UnopenedBoxes, rarity];

    /// <summary>Brings the first box that the player hasn't opened yet, if there is one. A ride, or another box, comes first.</summary>
    public void OpenNext()
    {
        if (_box is not null || MainMenuUI.Instance is { state: MainMenuState.Null }
            || FirstKnown(LocalDataManager.Instance.UnopenedBoxes) is not (>= 0 and var next)) return;

        var rarity = LocalDataManager.Instance.UnopenedBoxes[next];
        var chances = rarity == BoxRarity.Legendary ? 0 : UpgradeChances;
        _box = new BoxData { Rarity = rarity, ChancesTotal = chances, ChancesLeft = chances, ChancesLeftUI = chances };
        _isBoxOpened = _isBoxOpening = _hasHiddenUpgrade = false;
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.BoxCeremony);
        Model.Appear(rarity);
        SetCurrentBoxRarity();
        _ceremonyStart.Raise(_box);
    }

    /// <summary>The player is somewhere else. What he has seen in the box is his, and a closed one waits for him.</summary>
    internal void LetGo()
    {
        if (_box is not { } box) return;
        _box = null;
        Model.Hide();
        if (_isBoxOpened) Pay(box);
    }

    public void OnCeremonyClicked()
    {
        if (_box is not { } box) return;
        SoundController.Instance?.StopAllAudioSources();
        SoundController.Instance?.PlayUiSound(UiSound.Button);
        SetCurrentBoxRarity();

        if (box.ChancesLeft > 0)
        {
            SoundController.Instance?.PlayWhooshSound();
            box.ChancesLeft--;
            box.ChancesLeftUI--;
            Model.Click();
            TryUpgrade(box);
        }
        else if (_isBoxOpened)
        {
            CloseCeremony(box);
        }
        else if (!_isBoxOpening)
        {
            _isBoxOpening = true;
            SoundController.Instance?.PlayExplosionSound();
            box.rewardGot = chestRarities[(int)box.Rarity].GetReward().GetDataCopyIfNecessary();
            Model.Open();
        }
    }

    /// <summary>Shows the box as good as it is by now.</summary>
    public void SetCurrentBoxRarity()
    {
        if (_box is not { } box) return;
        Model.Show(box.Rarity);
        if (!_hasHiddenUpgrade) return;
        _hasHiddenUpgrade = false;
        PlayUpgradeSound();
        box.ChancesLeftUI = box.ChancesLeft;
        _onUIChancesUpdated.Raise(box);
        StartRoutine(ShowFurtherUpgrades());
    }

    public void PlayHitGroundSound() => PlayThump(delay: 0);

    public void PlayUpgradeSound(bool canPlayThump = false)
    {
        if (_owesUpgradeSound) SoundController.Instance?.PlayUpgradeSound();
        else if (canPlayThump) PlayThump(delay: 0.3f);
        _owesUpgradeSound = false;
    }

    public void OnOpenBox()
    {
        if (_box is not { } box) return;
        _isBoxOpened = true;
        _openBox.Raise(box);
        SoundController.Instance?.PlayRecieveRewardSound();
    }

    /// <summary>Boxes that only later versions of the game can open wait for these. -1 when there is no other.</summary>
    static int FirstKnown(BoxRarity[] boxes) => Array.FindIndex(boxes, Enum.IsDefined);

    static void PlayThump(float delay) => SoundController.Instance?.PlayThumpSound(Chance.Range(0.5f, 1.2f), 0.8f, delay);

    void TryUpgrade(BoxData box)
    {
        _hasHiddenUpgrade = Chance.Range(0f, 100f) <= UpgradePercent;
        if (_hasHiddenUpgrade)
        {
            box.UpgradeRarity();
            _owesUpgradeSound = true;
            _upgradeBoxSuccess.Raise(box);
        }
        else
        {
            _upgradeBoxFailed.Raise(box);
        }
    }

    IEnumerator<Wait?> ShowFurtherUpgrades()
    {
        for (var time = 0f; time < RevealTime; time += Time.Delta)
        {
            yield return null;
            SetCurrentBoxRarity();
        }
    }

    void CloseCeremony(BoxData box)
    {
        _box = null;
        Model.Hide();
        MainMenuUI.Instance?.OpenPreviouslyOpenedMainMenuState();
        _ceremonyClose.Raise();
        Pay(box);
        OpenNext();
    }

    static void Pay(BoxData box)
    {
        // Both go into the file together: nobody can have the box and what was in it.
        List<BoxRarity> boxes = [.. LocalDataManager.Instance.UnopenedBoxes];
        boxes.RemoveAt(FirstKnown([.. boxes]));
        LocalDataManager.Instance.UnopenedBoxes = [.. boxes];
        box.rewardGot!.GetReward(equip: false, showRewardEffect: true, giveReplacementReward: true);
    }
}
