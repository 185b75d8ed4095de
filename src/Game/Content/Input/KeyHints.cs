/*
 * Builds the table that gives every listed input its label for keyboard, PlayStation and Xbox,
 * with the background it is drawn on. Create fills the list through two local functions: Plain
 * makes an entry with labels and widths, and Round takes such an entry and adds the round button
 * picture. Labels may repeat, as jump and secondaryAction do, because entries are told apart by
 * their InputType.
 */
using InputType = Brackenride.InputManager.InputType;
using Key = Brackenride.InputKeysSO.InputKeyToRichTextCode;

namespace Brackenride;

/// <summary>How the game names keys and pad buttons on the screen.</summary>
static class KeyHints
{
    public static InputKeysSO Create()
    {
        var round = Icons.Get("pad-button");
        return new InputKeysSO
        {
            DefaultBackgroundSprite = new Sprite(Icons.Get("key").Texture) { Ends = 0.4f },
            InputKeys =
            [
                Plain(InputType.moveGas, "W", "R2", "RT"),
                Plain(InputType.moveBrake, "S", "L2", "LT"),
                Plain(InputType.rotateLeft, "A", "L ←", "L ←"),
                Plain(InputType.rotateRight, "D", "L →", "L →"),
                Round(InputType.jump, "␣", "□", "X"),
                Round(InputType.accept, "⏎", "×", "A"),
                Round(InputType.decline, "Esc", "○", "B"),
                Plain(InputType.pageLeft, "Q", "L1", "LB"),
                Plain(InputType.pageRight, "E", "R1", "RB"),
                Round(InputType.secondaryAction, "␣", "□", "X"),
                Round(InputType.bonusAction, "Ctrl", "△", "Y"),
                Plain(InputType.pageLeftSecondary, "Z", "L2", "LT"),
                Plain(InputType.pageRightSecondary, "C", "R2", "RT"),
                Plain(InputType.pause, "Esc", "Options", "Menu"),
                Round(InputType.checkpoint, "C", "△", "Y"),
                Plain(InputType.restart, "R", "Share", "View"),
            ],
        };

        // The two argument orders differ: texts run default, PlayStation, Xbox, keyboard, but
        // aspect ratios start with the keyboard. The Xbox label doubles as the default, so moveGas
        // gives RT, R2, RT, W.
        static Key Plain(InputType type, string keyboard, string playStation, string xbox) =>
            new()
            {
                Name = type.ToString(), InputType = type,
                TextFields = new(Default: xbox, playStation, xbox, keyboard),
                BgAspectRatios = new(KeyCap.AspectOf(keyboard), KeyCap.AspectOf(playStation), KeyCap.AspectOf(xbox)),
            };

        // Not static, because it uses the picture in round, which must be fetched before the list
        // is built.
        Key Round(InputType type, string keyboard, string playStation, string xbox)
        {
            var key = Plain(type, keyboard, playStation, xbox);
            key.BackgroundSprites = new(round, round);
            return key;
        }
    }
}
