/*
 * Starts this same assembly as a second process on a virtual 1920 x 1080 screen and turns the
 * numbers it prints into figures. The environment variables are set here, before the start,
 * because the child takes its display and its software OpenGL from them.
 */
using System.Globalization;

namespace Tobrellan.Dev;

/// <summary>What drawing costs where no graphics card helps. A program of its own measures it in a window on a virtual screen.</summary>
sealed class DrawingFigures : IBenchFigure
{
    static readonly Figure[] figures =
    [
        new("full kitchen at 1920 x 1080, software OpenGL", 0, "ms", 13),
        new("2,000 sprites, against bare calls", 0, "times", 1.2),
    ];

    public IEnumerable<Figure> Measure()
    {
        using var screen = VirtualScreen.Start(1920, 1080);
        var values = new List<double>();
        var notes = new List<string>();
        Environment.SetEnvironmentVariable("DISPLAY", screen.Name);
        Environment.SetEnvironmentVariable("SDL_VIDEO_DRIVER", "x11");
        Environment.SetEnvironmentVariable("LIBGL_ALWAYS_SOFTWARE", "1");
        Project.Run("dotnet", [typeof(DrawingFigures).Assembly.Location, DrawingBench.Verb], line =>
        {
            if (double.TryParse(line, CultureInfo.InvariantCulture, out var value))
                values.Add(value);
            else
                notes.Add(line);
        });
        // Values meet figures by position alone, so the child must print one number for each entry
        // of the table, in its order. With any other count, the lines that did not parse become
        // the error's text.
        if (values.Count != figures.Length)
            throw new InvalidOperationException("drawing cannot be measured here: " + string.Join('\n', notes));
        return figures.Zip(values, (figure, value) => figure with { Value = value });
    }
}
