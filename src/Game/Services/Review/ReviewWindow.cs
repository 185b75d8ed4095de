/*
 * Builds the rating popup in code and hands its parts to IARPopup, which holds the behaviour: the
 * stars and buttons call its StarClick, Submit and Hide. The template only lays things out; which
 * text and stars are seen is settled when Show calls ShowDefault.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>Lays out the window that asks for stars.</summary>
static class ReviewWindow
{
    const int Stars = 5;
    const float StarSize = 72;

    public static Template Template { get; } = new("Review", static popup =>
    {
        var root = ((RectTransform)popup.Transform).Fill();
        popup.AddComponent<FocusScope>();
        root.Box("Dim", new BoxStyle(Skin.Dim with { W = 0.75f })).Over(-3000, -3000, -3000, -3000).CatchesPointer = true;
        var window = root.Box("Window", Skin.Window).Middle(600, 380).Rect();
        window.Shout("Your rating", 33, 0.5f).AcrossTop(28, 44);

        var review = popup.AddComponent<IARPopup>();
        review.content = window;
        review.startReview = Text("Do you like the ride?");
        review.badReview = Text("Thank you! We will work on it.");
        review.goodReview = Text("Great! Would you tell others in the store?");
        // Stars must be added from left to right, because StarClick lights those whose index in
        // the list is below the rating.
        for (var i = 0; i < Stars; i++) AddStar(window, review, i);
        review.submitButton = window.Push("Submit", Skin.Primary, 64, key: InputType.accept).BottomRight(32, 28, 258, 64);
        review.submitButton.Clicked.Add(review.Submit);
        window.Push("Later", Skin.Secondary, 64, key: InputType.decline).BottomLeft(32, 28, 258, 64).Clicked.Add(review.Hide);

        // The three texts lie on the same spot, so only their alpha decides which one is read.
        CanvasGroup Text(string words)
        {
            var group = window.NewChild<CanvasGroup>("Words").AcrossTop(196, 50, 32, 32);
            group.Rect().Tell(words, align: 0.5f).Over();
            return group;
        }
    });

    [PageSample("review", SamplePlace.Garage)]
    static void Ask(RectTransform page)
    {
        var popup = Template.Instantiate(page).GetComponent<IARPopup>()!;
        popup.Show();
        popup.StarClick(4);
    }

    static void AddStar(RectTransform window, IARPopup review, int place)
    {
        // Centres the row around the middle star: with five stars of 72 and gaps of 14, places 0,
        // 2 and 4 sit at -172, 0 and 172.
        var spot = window.Touchable($"Star {place + 1}", 20, out var ring, glows: false)
            .Top(100, StarSize, StarSize, (place - (Stars - 1) / 2f) * (StarSize + 14));
        spot.Icon("star-empty").Over();
        review.star.Add(spot.Icon("star").Over().SceneObject);
        // Ratings count from 1, since 0 means that nothing is chosen.
        spot.SceneObject.AddComponent<GenericButton>().Feels(ring).AddListener(() => review.StarClick(place + 1));
    }
}
