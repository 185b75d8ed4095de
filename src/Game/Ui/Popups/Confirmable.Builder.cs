/*
 * Fills in a single Confirmable through chained calls and hands it to the PopupController as a
 * request to open. Every setter goes through Set, which changes that one object at once and
 * returns the builder in its own type; BuildAndOpen comes last and copies nothing.
 */
namespace Brackenride;

public partial class Confirmable
{
    /// <summary>Puts a question together, word by word.</summary>
    public sealed class Builder : BaseBuilder<Confirmable, Builder>;

    /// <summary>For questions of other kinds, whose builders know more words.</summary>
    public abstract class BaseBuilder<TConfirmable, TBuilder> where TConfirmable : Confirmable, new() where TBuilder : BaseBuilder<TConfirmable, TBuilder>
    {
        /// <summary>
        /// What isn't set stays a Yes/No question without a middle button, so a window with one
        /// button must take the others away with null.
        /// </summary>
        protected readonly TConfirmable confirmable = new() { Title = "Are you sure?", RightBArgs = new("Yes"), LeftBArgs = new("No") };

        public TBuilder SetTitleAndDescr(string title, string description) => Set(c => (c.Title, c.Description) = (title, description));

        public TBuilder SetImage(Sprite? sprite) => Set(c => c.Sprite = sprite);

        public TBuilder SetRawImage(Texture? texture) => Set(c => c.Texture = texture);

        /// <summary>
        /// Only what a click on the right button charges; the label comes from its ButtonArgs, so a
        /// price to be seen must be given there too.
        /// </summary>
        public TBuilder SetPrice(int price, Currency currency) => Set(c => (c.Price, c.UsedResource) = (price, currency));

        /// <param name="button">None takes it away.</param>
        public TBuilder SetRightButton(ButtonArgs? button) => Set(c => c.RightBArgs = button);

        public TBuilder SetLeftButton(ButtonArgs? button) => Set(c => c.LeftBArgs = button);

        public TBuilder SetMiddleButton(ButtonArgs? button) => Set(c => c.MiddleBArgs = button);

        public TBuilder SetRightCallback(Action? callback) => Set(c => c.RightBCallback = callback);

        public TBuilder SetLeftCallback(Action? callback) => Set(c => c.LeftBCallback = callback);

        public TBuilder SetMiddleCallback(Action? callback) => Set(c => c.MiddleBCallback = callback);

        public TBuilder SetCloseCallback(Action? callback) => Set(c => c.CloseBCallback = callback);

        public TBuilder SetStyle(GenericPopupUI.Style style) => Set(c => c.WindowStyle = style);

        public virtual TConfirmable BuildAndOpen()
        {
            // The request holds the same object that is returned, so later changes through the
            // builder reach it as well.
            PopupController.Instance?.EnqueueRequest(new OpenConfirmableRequest(confirmable));
            return confirmable;
        }

        protected TBuilder Set(Action<TConfirmable> change)
        {
            change(confirmable);
            // Holds only if a derived builder names itself as TBuilder; with another type the cast
            // throws.
            return (TBuilder)this;
        }
    }
}
