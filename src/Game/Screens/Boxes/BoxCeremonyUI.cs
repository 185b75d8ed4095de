/*
 * Mirrors a box ceremony on the page while BoxCeremonyManager runs it: clicks go to the manager,
 * and its events come back to the handlers here. StartCeremony resets what the last box left,
 * OnUpgrade follows a try to improve the box, and OpenBox shows the prize. They share _rarity,
 * which picks title and colours, and _isBoxOpen, which keeps a late title from replacing the
 * prize's name. These three handlers also start the wait for the hint anew.
 */
namespace Brackenride;

/// <summary>
/// Says what the box is that the player opens, how often he may still make it a better one, and what was in it. <see cref="BoxPage"/> lays it out.
/// </summary>
public sealed class BoxCeremonyUI : Component
{
    /// <summary>Seconds.</summary>
    const float UntilHint = 2, HintFade = 0.3f, UntilBetterTitle = 1.75f, OpeningTime = 0.4f;

    /// <summary>By <see cref="BoxRarity"/>.</summary>
    static readonly Vector4[] _bgRarityColors = [Colors.Rgba(0x0E2A50, 0.55f), Colors.Rgba(0x24123F, 0.55f), Colors.Rgba(0x4A1F06, 0.55f)];

    /// <summary>
    /// By BoxRarity too: a further rarity needs an entry in both lists, or Tint reads past their
    /// end.
    /// </summary>
    static readonly Vector4[] _bgGradientColors = [Colors.Rgba(0x5DB4FF, 0.4f), Colors.Rgba(0xB98CFF, 0.4f), Colors.Rgba(0xFFA93A, 0.4f)];

    public EventLivesUI chestUpgradeChances = null!;
    public Button ceremonyButton = null!;
    public BoxPrizeUI boxPrize = null!;

    /// <summary>The scene takes the colours of the box when that is open.</summary>
    public Graphic bgFadeInImage = null!, gradientFadeInImage = null!;

    public Text topText = null!, itemTypeText = null!;

    /// <summary>Fly out of the box when it opens.</summary>
    public ParticleSystem rewardParticles = null!;

    /// <summary>Comes when the player doesn't seem to know how it goes on.</summary>
    internal CanvasGroup Hint = null!;

    BoxRarity _rarity;
    Tween? _hint, _betterTitle;
    bool _isBoxOpen;

    public void OnCeremonyClicked()
    {
        // Hidden before the manager hears of the click, as an event raised during that call starts
        // a new hint, which hiding afterwards would cancel.
        HideHint();
        BoxCeremonyManager.Instance?.OnCeremonyClicked();
    }

    protected override void OnCreate() => ceremonyButton.Clicked.Add(OnCeremonyClicked);

    protected override void OnEnable()
    {
        // Subscribes only if the manager exists by now, so it has to be created before the page is
        // activated. Otherwise no event arrives until the page is enabled again.
        if (BoxCeremonyManager.Instance is not { } box) return;
        box.CeremonyStart += StartCeremony;
        box.UpgradeBoxSuccess += OnUpgrade;
        box.UpgradeBoxFailed += OnUpgrade;
        box.OnUIChancesUpdated += UpdateChances;
        box.OpenBox += OpenBox;
    }

    protected override void OnDisable()
    {
        if (BoxCeremonyManager.Instance is not { } box) return;
        box.CeremonyStart -= StartCeremony;
        box.UpgradeBoxSuccess -= OnUpgrade;
        box.UpgradeBoxFailed -= OnUpgrade;
        box.OnUIChancesUpdated -= UpdateChances;
        box.OpenBox -= OpenBox;
    }

    void StartCeremony(BoxData box)
    {
        _isBoxOpen = false;
        _rarity = box.Rarity;
        // A title still waiting from the box before would otherwise play the title's animation
        // again in this ceremony.
        _betterTitle?.Cancel();
        boxPrize.SceneObject.SetActive(false);
        itemTypeText.SceneObject.SetActive(false);
        ShowOpening(0);
        UpdateChances(box);
        UpdateText(animate: true);
        ShowTapToContinueWithDelay();
    }

    /// <summary>Success and failure look alike until the box itself tells.</summary>
    void OnUpgrade(BoxData box)
    {
        // Compared before _rarity is overwritten: both events come here, and only a changed rarity
        // tells success.
        var isBetter = box.Rarity != _rarity;
        _rarity = box.Rarity;
        UpdateChances(box);
        if (isBetter)
        {
            _betterTitle?.Cancel();
            _betterTitle = Tweens.Delay(UntilBetterTitle, () => UpdateText(animate: true)).For(this);
        }
        ShowTapToContinueWithDelay();
    }

    void UpdateChances(BoxData box) => chestUpgradeChances.SetLivesNode(box.ChancesLeftUI, box.ChancesTotal);

    void OpenBox(BoxData box)
    {
        var reward = box.rewardGot!;
        _isBoxOpen = true;
        boxPrize.Show(reward);
        rewardParticles.Play();
        itemTypeText.Value = reward.GetSingleItemData() is { } item ? item.ItemRarity + " item" : "Resource";
        itemTypeText.SceneObject.SetActive(true);
        Say(reward.GetRewardName(), animate: true);
        Tweens.Value(0, 1, OpeningTime, ShowOpening).For(this);
        ShowTapToContinueWithDelay();
    }

    void UpdateText(bool animate)
    {
        // A better title waits 1.75 seconds. If the box opens meanwhile, topText already holds the
        // reward's name and must keep it.
        if (!_isBoxOpen) Say(_rarity + " Box", animate);
    }

    void Say(string title, bool animate)
    {
        topText.Value = title;
        if (animate) topText.GetComponent<TweenScale>()!.Activate();
    }

    /// <summary>
    /// Goes from 0, box closed, to 1, box open. At 0.5 a colour with alpha 0.55 shows at 0.275 and
    /// the chances are at half size; at 1 the chances are gone.
    /// </summary>
    void ShowOpening(float share)
    {
        Tint(bgFadeInImage, _bgRarityColors);
        Tint(gradientFadeInImage, _bgGradientColors);
        chestUpgradeChances.Transform.LocalScale = new Vector3(1 - share);

        void Tint(Graphic ground, Vector4[] colors) => ground.Color = colors[(int)_rarity] with { W = colors[(int)_rarity].W * share };
    }

    void HideHint()
    {
        _hint?.Cancel();
        Hint.Alpha = 0;
    }

    void ShowTapToContinueWithDelay()
    {
        HideHint();
        _hint = Tweens.Value(0, 1, HintFade, alpha => Hint.Alpha = alpha).After(UntilHint).For(this);
    }
}
