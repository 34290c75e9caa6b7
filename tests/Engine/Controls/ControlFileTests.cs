/*
 * Loads a whole panel from XML, copies it and works its controls, to show that values, references
 * and handlers written in a file arrive in the copy. Settings stands at the root and notes each
 * call in Heard, first to prove silence while the panel is set up and then the order of real
 * changes.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Controls;

public class ControlFileTests : ContentTest
{
    public class Settings : Component
    {
        public List<string> Heard = [];

        public void OnMusic(bool on) => Heard.Add($"music {on}");

        public void OnVolume(float volume) => Heard.Add($"volume {volume}");

        public void OnClose() => Heard.Add("close");
    }

    const string Panel = """
        <node name="Settings" size="1000 800">
          <Settings />
          <ChoiceGroup AllowNone="true" />
          <Column Spacing="20" Padding="10 20 30 40" Align="0.5 1" />
          <node name="Music" size="100 100">
            <Image />
            <Toggle onChanged="@/.OnMusic" IsOn="true" Choice="@/" Mark="@Tick" />
            <node name="Tick"><Image /></node>
          </node>
          <node name="Volume" size="600 40">
            <Slider onChanged="@/.OnVolume" Value="5" Max="10" Handle="@Egg" Filled="@Bar" />
            <node name="Bar" anchor="0 0 0 1" size="0 0"><Image /></node>
            <node name="Egg" size="80 80"><Image /></node>
          </node>
          <node name="Close" size="200 100">
            <Image />
            <Button onClick="@/.OnClose" Look="Tint" />
            <LayoutItem Ignored="true" />
          </node>
          <node name="List" size="600 300">
            <ScrollBox Content="@Content" Horizontal="false" />
            <RowList Spacing="10" Templates="pieces/row" />
            <node name="Content" size="600 300" />
          </node>
        </node>
        """;

    // Setting up a panel from its file is no change that anybody should hear of.
    [Test]
    public void PanelsAreWrittenInFiles()
    {
        Write("pieces/row", """<node name="row" size="600 100"><Image /><HitShape Form="Polygon" Points="0 0 1 0 1 1" /></node>""");
        var panel = Load("Settings", Panel).Copy();
        Frames(1);
        var settings = panel.Get<Settings>()!;
        var slider = panel.Child("Volume")!.Get<Slider>()!;
        Assert.That(settings.Heard, Is.Empty);
        // 5 of 10 is the middle of the track: the handle at 0 and the bar 300 of 600 wide.
        Assert.That((slider.Value, slider.Handle!.LocalPosition.X, slider.Filled!.Width), Is.EqualTo((5f, 0f, 300f)));
        // From the upper edge at 400 go the padding of 20, Music with 100, the spacing of 20 and
        // half of Volume's own 40.
        Assert.That(panel.Child("Volume")!.LocalPosition.Y, Is.EqualTo(400 - 20 - 100 - 20 - 20));
        // Ignored keeps the button out of the column, so it stays where the file left it.
        Assert.That(panel.Child("Close")!.LocalPosition, Is.EqualTo(Vector3.Zero));

        // Shown is the share of the range from 0 to 1, so 1 makes the value 10, and the handler
        // hears that value.
        slider.Shown = 1;
        panel.Child("Music")!.Get<Toggle>()!.IsOn = false;
        panel.Child("Close")!.Get<Button>()!.Press();
        Assert.That(settings.Heard, Is.EqualTo(new[] { "volume 10", "music False", "close" }));

        var list = panel.Child("List")!.Get<RowList>()!;
        list.Fill(5, _ => list.NewRow("row"));
        // Two rows of 100 with 10 after each lie above the third.
        Assert.That(list.ShownRow(2)!.Object.Box!.Offset.Y, Is.EqualTo(-220));
    }
}
