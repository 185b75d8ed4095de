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
        root.Box("Dim", new BoxStyle(new Vector4(0.02f, 0.035f, 0.09f, 0.7f))).Over(-3000, -3000, -3000, -3000).CatchesPointer = true;
        var window = root.Box("Window", new BoxStyle(Colors.Rgba(0x30426C), Colors.Rgba(0x1B2848)) { Radius = 32, Border = 2, BorderColor = new(1, 1, 1, 0.16f) }).Middle(600, 380).Rect();
        window.Shout("Your rating", 33, 0.5f).AcrossTop(28, 44);

        var review = popup.AddComponent<IARPopup>();
        review.content = window;
        review.startReview = Text("Do you like the ride?");
        review.badReview = Text("Thank you! We will work on it.");
        review.goodReview = Text("Great! Would you tell others in the store?");
        for (var i = 0; i < Stars; i++) AddStar(window, review, i);
        review.submitButton = window.Push("Submit", Skin.Primary, 64, key: InputType.accept).BottomRight(32, 28, 258, 64);
        review.submitButton.Clicked.Add(review.Submit);
        window.Push("Later", Skin.Secondary, 64, key: InputType.decline).BottomLeft(32, 28, 258, 64).Clicked.Add(review.Hide);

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
        var spot = window.NewChild<Button>($"Star {place + 1}", b => b.Clicked.Add(() => review.StarClick(place + 1)));
        spot.Top(100, StarSize, StarSize, (place - (Stars - 1) / 2f) * (StarSize + 14));
        spot.Rect().Icon("star-empty").Over();
        var lit = spot.Rect().Icon("star").Over();
        review.star.Add(lit.SceneObject);
    }
}
