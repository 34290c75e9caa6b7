/*
 * Writes two panel templates to a temporary folder, points the global template folder there, and
 * times how long the larger one takes to load, copy, lay out and destroy. The small one is shown
 * first, so that the first time of the large one holds its own loading and not the start of the
 * machinery. The game's own folder is put back before the temporary one is deleted.
 */
using System.Diagnostics;
using System.Text;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>How long a panel of 300 objects takes to come up.</summary>
sealed class PanelFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        var content = Directory.CreateTempSubdirectory("tobrellan-bench-");
        File.WriteAllText(Path.Combine(content.FullName, "Warm.xml"), Panel(3));
        File.WriteAllText(Path.Combine(content.FullName, "Panel.xml"), Panel(60));
        var own = Templates.Folder;
        Templates.Folder = content.FullName;
        using var run = Headless.Start();
        var canvas = Stand.Show(run, "Warm").Parent!;

        var began = Stopwatch.GetTimestamp();
        Show("Panel", canvas);
        var first = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        // The template has been loaded once by now, so these 50 rounds show what a panel costs
        // when it is opened again.
        var again = Timing.Of(() => Show("Panel", canvas), calls: 1, rounds: 50);

        Templates.Folder = own;
        content.Delete(recursive: true);
        yield return new Figure("panel of 300 objects, the first time", first, "ms", 25);
        yield return new Figure("panel of 300 objects, later", again, "ms", 5);
    }

    /// <summary>
    /// Layout is forced here because no frame runs between copy and destroy that could do it within
    /// the measured time.
    /// </summary>
    static void Show(string path, SceneObject canvas)
    {
        var panel = Templates.Load(path)!.Copy(canvas);
        Layout.Now(panel);
        panel.Destroy();
    }

    // Rows of five: the row, its picture, name, button and the button's text.
    static string Panel(int rows)
    {
        var text = new StringBuilder("<node name=\"Panel\" box=\"fill\">\n");
        // Each row makes five nodes, so 60 rows give the 300 objects, besides the root. Rows lie
        // 20 apart, from -600 for row 0 to 580 for row 59.
        for (var row = 0; row < rows; row++)
            text.AppendLine($"""
                <node name="Row{row}" at="0 {row * 20 - 600}" size="900 18">
                  <node name="Icon" at="-400 0" size="18 18"><Image Sprite="art/food/steak" /></node>
                  <node name="Name" size="400 18"><Label Text="Row {row}" Size="16" /></node>
                  <node name="BuyBtn" at="400 0" size="90 18"><Image Sprite="art/ui/slot" /><Button />
                    <node name="Price" box="fill"><Label Text="{row * 7}" Size="14" /><Outline /></node>
                  </node>
                </node>
                """);
        return text.Append("</node>\n").ToString();
    }
}
