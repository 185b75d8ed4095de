namespace Brackenride;

public partial class Confirmable
{
    /// <summary>One button of the window.</summary>
    public sealed class ButtonArgs
    {
        public const float DefaultWidth = 4;

        public enum Type { Text = 0, Resource = 1, Ad = 2 }

        /// <summary>Shows what it costs.</summary>
        public ButtonArgs(int price, Currency currency) => (ButtonType, Price, Currency) = (Type.Resource, price, currency);

        /// <summary>Offers to watch an ad.</summary>
        public ButtonArgs(bool isAd)
        {
            (ButtonType, IsAd) = (Type.Ad, isAd);
            Text = Helpers.GetIconString(IconNames.Ad) + " Watch Ad";
            Style = GenericButtonType.HighlightAnimated;
        }

        /// <param name="style">Without one it looks as buttons at its place do.</param>
        public ButtonArgs(string text, float width = DefaultWidth, GenericButtonType? style = null) => (Text, Width, Style) = (text, width, style);

        public Type ButtonType { get; set; }

        public Currency Currency { get; set; }

        public int Price { get; set; }

        public bool IsAd { get; set; }

        public string Text { get; set; } = "";

        /// <summary>Its share of the row.</summary>
        public float Width { get; set; } = DefaultWidth;

        public GenericButtonType? Style { get; set; }
    }
}
