namespace Brackenride;

/// <summary>Marks on the way through the services, for those who follow them in the log.</summary>
public static class LogHelper
{
    const string Yellow = "yellow", Orange = "#FFA500";

    /// <summary>Players have no use for such lines in their log.</summary>
    public static bool IsOn => TF_SETUP.Ins is not { isDebugRunTime: false };

    public static void LogYellow(string mess) => Write(Yellow, "[LOG]" + mess);

    public static void LogPurple(string mess) => Write("#FF00E6", "[LOG]" + mess);

    /// <summary>Red, but no error: the game goes on as it should.</summary>
    public static void LogError(string memberName = "") => Write("red", $"[CHECK POINT]-[{memberName}]");

    public static void CheckPoint(string memberName = "") => Write(Yellow, $"[CHECK POINT]-[{memberName}]");

    public static void CheckPoint(string mess, string memberName) => Write(Yellow, $"[CHECK POINT]-[{memberName}] - {mess}");

    public static void CheckCode(string memberName = "") => Write(Orange, $"[Code comment]-[{memberName}]");

    public static void LogLine(string value = "", string memberName = "", int lineNumber = 0) =>
        Write(Yellow, $"[CHECK LINE]-[{memberName}] at line {lineNumber} : {value}");

    public static void Todo(string todo, string memberName = "") => Write("#1AFFFF", $"[TODO]-[{memberName}] - {todo}");

    public static void CheckPointRemove(string memberName = "") => Write(Yellow, $"[COMMENT CODE][{memberName}]");

    public static void CheckPointBoolRemove(string memberName = "") => Write(Yellow, $"[Return true][{memberName}]");

    static void Write(string color, string line)
    {
        if (IsOn) Log.Info($"<color={color}>{line}</color>");
    }
}
