/*
 * Describes the popups that show prizes as things on the stage, and opens the plain reward one.
 * Every entry in Settings pairs a content type with a template that runs Build for its own content
 * class, so they share one layout and differ in title and in what their SetData does. Open queues
 * a request, whose callback passes the rewards to the content.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the window in which prizes are shown as things.</summary>
static class WorldImageWindow
{
    public static CustomContentSettings[] Settings { get; } =
    [
        SettingsOf<WorldImageContent>(CustomContentType.WorldImage, "Reward"),
        SettingsOf<FreeOfferContent>(CustomContentType.LimitedTimeOfferLNY, "Happy New Year!"),
        SettingsOf<FreeOfferContent>(CustomContentType.LimitedTimeOfferValentinesDay, "Happy Valentine's Day!"),
    ];

    /// <summary>
    /// Needs at least one reward, because SetData reads the first to decide whether Equip is shown.
    /// Without a PopupController nothing happens.
    /// </summary>
    public static void Open(string title, params RewardData[] rewards) =>
        PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(CustomContentType.WorldImage,
            title, content => ((WorldImageContent)content).SetData(rewards)));

    static CustomContentSettings SettingsOf<T>(CustomContentType type, string title)
        where T : WorldImageContent, new() => new(type, new Template("Prize", Build<T>))
    {
        // There is no close button, so Ok, which also answers to the decline key, is the way out
        // without equipping.
        Title = title, Style = GenericPopupUI.Style.Reward, WindowSizePercentage = new Vector2(0.62f, 0.82f), ShowCloseButton = false,
    };

    static void Build<T>(SceneObject content) where T : WorldImageContent, new()
    {
        var root = (RectTransform)content.Transform;
        // The 122 kept free below hold the name, from 76 to 108, and the buttons under it.
        var prize = root.Spot(radius: 22).Over(0, 0, 0, 122).Rect();
        var name = root.Say("", Skin.StrongText, FontWeight.Bold, 0.5f).AcrossBottom(76, 32);
        name.LeastSize = Skin.SmallText;
        var answers = root.NewChild<LinearLayout>("Answers", static l => l.Spacing = Skin.Gap).AcrossBottom(0, PushButton.Normal, 60, 60).Rect();
        var ok = answers.Push("Ok", Skin.Secondary, key: InputType.decline).Sized(share: 1, height: PushButton.Normal);
        var equip = answers.Push("Equip", Skin.Reward, key: InputType.accept).Sized(share: 1, height: PushButton.Normal);
        // The parts are assigned in the initializer because WorldImageContent adds its listeners
        // to both buttons in OnCreate.
        content.AddComponent<T>(c => (c.equipButton, c.okButton, c.rotationTarget, c.NameText) = (equip, ok, prize, name));
    }

    /// <summary>
    /// The same id in two slots means two different things, since a piece of clothing is known by
    /// slot and id together.
    /// </summary>
    [PageSample("prize", SamplePlace.Garage)]
    static void ShowClothes(RectTransform _) => Open("You won!",
        new RewardData { storeItemType = RewardData.Type.Character, equipSlot = ItemEquipmentSlot.Head, id = 7 },
        new RewardData { storeItemType = RewardData.Type.Character, equipSlot = ItemEquipmentSlot.Torso, id = 7 });

    [PageSample("prize-bike", SamplePlace.Garage)]
    static void ShowBike(RectTransform _) => Open("You won!", new RewardData { storeItemType = RewardData.Type.Bike, bike = Bike.Trial });

    /// <summary>
    /// A box can't be put on, so this sample shows the window without Equip and with Ok selected.
    /// </summary>
    [PageSample("prize-box", SamplePlace.Garage)]
    static void ShowBox(RectTransform _) => Open("You won!", new RewardData { storeItemType = RewardData.Type.Box, boxRarity = BoxRarity.Epic });
}
