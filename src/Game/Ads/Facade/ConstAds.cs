namespace Brackenride;

/// <summary>The moments at which pages ask for an ad between two things. The name is what is sent.</summary>
public enum ConstAds
{
    Replay, checkpoint, Menu, Lost_Replay, Lost_Checkpoint, Win_Menu, Win_Replay, Continue,
    Pause, Pause_Resume, Pause_Option, Pause_MainMenu,
    Open_Shop_Character, Character_Select, Open_Shop_Vehicle, Vehicle_Select,
    Crash, Continue_click, Show_Panel_vitory, Show_Panel_Crash,
}
