namespace Brackenride;

/// <summary>The icons that a rich text can show between its letters.</summary>
public enum IconNames
{
    Previous, Next, Check, Cross, Ad, AddFriend, Copy, History, Search, Share, Lock, Challenge, Play,
    Coin, Gem, Ticket, Trophy, MoneyBox,
    KeyUp, KeyRight, KeyDown, KeyLeft, KeyBackspace, KeyEnter, KeySpace, KeyTab, KeyShift, KeyCapsLock,
    ButtonCross, ButtonSquare, ButtonCircle, ButtonTriangle,
    Stopwatch,
}
