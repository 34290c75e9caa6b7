/*
 * Holds the window's place and turns it into one line of six numbers and back, as in 100 80 1280
 * 720 0 1 for a full-screen window. ToString and Parse must keep the same order.
 */
using System.Globalization;

namespace Tobrellan.Desktop;

/// <summary>Where the window stood and how large it was, kept from one start to the next.</summary>
readonly record struct WindowPlace(int X, int Y, int Width, int Height, bool Maximized, bool FullScreen)
{
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{X} {Y} {Width} {Height} {(Maximized ? 1 : 0)} {(FullScreen ? 1 : 0)}");

    /// <summary>
    /// Anything but six whole numbers gives null. Signs are allowed, since a display left of the
    /// main one has negative X.
    /// </summary>
    public static WindowPlace? Parse(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new int[6];
        if (words.Length != numbers.Length)
            return null;
        for (var i = 0; i < numbers.Length; i++)
            if (!int.TryParse(words[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out numbers[i]))
                return null;

        return new(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4] != 0, numbers[5] != 0);
    }
}
