using InputType = Brackenride.InputManager.InputType;

namespace Brackenride;

/// <summary>What a key hint shows for an input on each kind of device: its text and the shape behind it.</summary>
public sealed class InputKeysSO
{
    public Sprite? DefaultBackgroundSprite;

    /// <summary>Of several entries for an input the first one counts.</summary>
    public List<InputKeyToRichTextCode> InputKeys = [];

    /// <summary>Begins the table anew: each input has an entry, which waits for its texts and shapes.</summary>
    public void Create() =>
        InputKeys = [.. Enum.GetValues<InputType>().Select(static type => new InputKeyToRichTextCode { Name = type.ToString(), InputType = type })];

    public string GetRichTextCode(InputType type, InputDevice? device, string defaultText)
    {
        var texts = Find(type)?.TextFields;
        var text = device?.Kind switch
        {
            DeviceKind.Keyboard => texts?.Pc,
            DeviceKind.PlayStationGamepad => texts?.Ps,
            DeviceKind.XboxGamepad => texts?.Xbox,
            _ => texts?.Default,
        };
        return string.IsNullOrEmpty(text) ? defaultText : text;
    }

    public Sprite? GetBgSprite(InputType type, InputDevice? device)
    {
        var sprites = Find(type)?.BackgroundSprites;
        return device?.Kind switch
        {
            DeviceKind.PlayStationGamepad => sprites?.Ps,
            DeviceKind.XboxGamepad => sprites?.Xbox,
            _ => null,
        } ?? DefaultBackgroundSprite;
    }

    /// <summary>Width over height.</summary>
    public float GetBgAspectRatio(InputType type, InputDevice? device)
    {
        var ratios = Find(type)?.BgAspectRatios ?? new AspectRatios();
        return device?.Kind switch
        {
            DeviceKind.PlayStationGamepad => ratios.Ps,
            DeviceKind.XboxGamepad => ratios.Xbox,
            _ => ratios.Default,
        };
    }

    InputKeyToRichTextCode? Find(InputType type) => InputKeys.Find(key => key.InputType == type);

    /// <summary>One input's hints.</summary>
    public sealed class InputKeyToRichTextCode
    {
        public string Name = "";
        public InputType InputType;
        public Texts TextFields = new();
        public Backgrounds BackgroundSprites = new();
        public AspectRatios BgAspectRatios = new();
    }

    /// <summary>An empty one leaves it to the name of the key itself.</summary>
    public record Texts(string Default = "", string Ps = "", string Xbox = "", string Pc = "");

    public record Backgrounds(Sprite? Ps = null, Sprite? Xbox = null);

    /// <summary>Nobody asks for the last: on keyboards the default shape is shown.</summary>
    public record AspectRatios(float Default = 1, float Ps = 1, float Xbox = 1, float Pc = 1);
}
