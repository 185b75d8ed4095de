/*
 * Fills one row of the list from an ElementData and sends the challenge when it is clicked.
 * SetContent keeps the data it was given, and OnClick decides by that copy, so a row shows a new
 * state only after the next SetContent.
 */
using System.Globalization;
using static Brackenride.FriendListManager;

namespace Brackenride;

/// <summary>A friend who can be sent the last ride. <see cref="ChallengeWindows"/> lays it out.</summary>
public sealed class ChallengeFriendListElementUI : OSVElement
{
    public BoxStyle evenNumberBgColor = new(new Vector4(1, 1, 1, 0.09f)) { Radius = 18 }, oddNumberBgColor = new(new Vector4(1, 1, 1, 0.05f)) { Radius = 18 };
    public Panel Background = null!;
    public Portrait Portrait = null!;
    public Image Flag = null!;
    public Text playerName = null!, challengeStateText = null!;
    public GenericButton challengeButtonRoot = null!;

    ElementData _data;

    /// <param name="SentCount">Challenges that he hasn't answered yet.</param>
    public readonly record struct ElementData(Friend FriendData, ChallengeSendState State, int SentCount, int MaxCount)
    {
        public string Id => FriendData.ID!;
    }

    public override void SetContent(int index, object? data)
    {
        base.SetContent(index, data);
        // With other data the row keeps its former look and its former friend.
        if (data is not ElementData shown) return;
        _data = shown;
        var profile = shown.FriendData.Profile;
        Portrait.Show(profile);
        (playerName.Value, Flag.Sprite) = (profile?.Name.ShownName() ?? "", GameData.Instance.GetFlagSprite(profile?.Flag));
        Background.Style = index % 2 == 1 ? oddNumberBgColor : evenNumberBgColor;

        // Button and text exclude each other: the button is there only while nothing has been
        // sent.
        var canBeSent = shown.State == ChallengeSendState.NotSent;
        challengeButtonRoot.SceneObject.SetActive(canBeSent);
        challengeStateText.SceneObject.SetActive(!canBeSent);
        // The count appears only when the limit is reached: 3 of 3 gives "3/3" before the word, 1
        // of 3 gives nothing.
        var count = shown.SentCount < shown.MaxCount ? "" : string.Create(CultureInfo.InvariantCulture, $"{shown.SentCount}/{shown.MaxCount}");
        // Every state but Sending reads as sent; for NotSent that doesn't matter, as the text is
        // hidden.
        var word = shown.State == ChallengeSendState.Sending ? "Sending..." : "Sent " + Helpers.GetIconString(IconNames.Check);
        challengeStateText.Value = count + " " + word;
    }

    public override void OnClick()
    {
        base.OnClick();
        // The state is asked again here, so a click that comes while sending or afterwards sends
        // nothing.
        if (_data.State == ChallengeSendState.NotSent) ChallengeFriend(_data.Id);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        challengeButtonRoot.AddListener(OnClick);
    }
}
