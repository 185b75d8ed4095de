using System.Globalization;

namespace Brackenride;

public static partial class CommonHelper
{
    /// <summary>Each stands for a thousand times the one before.</summary>
    static readonly string[] _suffixes = ["", "k", "M", "B", "T", "P", "E"];

    /// <summary>1.5k, 2k, 2.5M. Numbers below the target are written out.</summary>
    public static string AbbreviateNumber(double number, double target)
    {
        if (number < target) return number.ToString("N0", CultureInfo.InvariantCulture);
        var thousands = 0;
        for (; number >= 1000 && thousands < _suffixes.Length - 1; thousands++) number /= 1000;
        return number.ToString(number % 1 == 0 ? "F0" : "F1", CultureInfo.InvariantCulture) + _suffixes[thousands];
    }

    /// <summary>Reads what <see cref="AbbreviateNumber"/> has written.</summary>
    /// <exception cref="ArgumentException">There is nothing to read, or a suffix that nobody knows.</exception>
    /// <exception cref="FormatException">What stands before the suffix is no number.</exception>
    public static double ExpandAbbreviatedNumber(string text)
    {
        if (string.IsNullOrEmpty(text)) throw new ArgumentException("Input cannot be null or empty.");
        var end = text.Length;
        while (end > 0 && char.IsLetter(text[end - 1])) end--;
        if (!double.TryParse(text[..end], CultureInfo.InvariantCulture, out var number)) throw new FormatException("Invalid number format: " + text[..end]);
        var thousands = Array.IndexOf(_suffixes, text[end..]);
        return thousands >= 0 ? number * Math.Pow(1000, thousands) : throw new ArgumentException("Invalid suffix: " + text[end..]);
    }

    public static string FormatNumber(int number) => number.ToString("#,0", CultureInfo.InvariantCulture);
}
