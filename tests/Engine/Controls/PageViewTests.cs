/*
 * Opens one packed page, whose text is found although html is asked for and txt is stored, and one
 * web page, which goes to the device's browser.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class PageViewTests : EngineTest
{
    [Test]
    public void PackedPagesAreReadHereAndWebPagesInTheBrowser()
    {
        File.WriteAllText(Files.Full("terms.txt"), "Be kind.");
        Assets.Open(packs: Files.Data, content: Files.Data);
        var view = new SceneObject("Page").Add<PageView>();
        view.Text = view.Object.Add<Label>();
        Platform.Device = new();

        Assert.That(view.Open("terms.html"), Is.True);
        Assert.That(view.Text.Text, Is.EqualTo("Be kind."));
        // False means that nothing is shown here; the space in the address is escaped on the way.
        Assert.That(view.Open("https://example.org/a page"), Is.False);
        Assert.That(Platform.Device.Shown, Is.EqualTo("https://example.org/a%20page"));
    }
}
