/*
 * Bakes a small content folder into packs and loads a template and a scene from them with no
 * folder of loose files set. SmallContent supplies the files and the pack location, and both
 * Templates.Folder and the opened Assets are shared by the whole process.
 */
using Tobrellan.Engine;
using Tobrellan.Tests.Baker;

namespace Tobrellan.Tests.Engine;

public class PackedTemplateTests : EngineTest
{
    [Test]
    public void ABuiltGameReadsTemplatesAndScenesFromItsPacks()
    {
        using var content = new SmallContent(
            ("Assets/Icons/gold.svg", "#F0B020"),
            ("UIWindow/Shop.xml", """
                <node name="Shop">
                  <node name="Gold"><Image Sprite="Assets/Icons/gold.png" /></node>
                  <node name="Silver"><Image Sprite="Assets/Icons/silver.png" /></node>
                </node>
                """),
            ("Assets/Scenes/Home.xml", """<scene><node name="Door" /></scene>"""));
        content.Bake();
        var before = Templates.Folder;
        try
        {
            // Without a folder, the XML files can't answer in place of the packs.
            Templates.Folder = null;
            Assets.Open(content.Options.Packs);
            var gold = Assets.Load<SceneObject>("UIWindow/Shop.prefab")!.Copy().Child("Gold")!;
            Assert.That(gold.Box!.Size, Is.EqualTo(gold.Get<Image>()!.Sprite!.Size));
            ExpectLog("content/UIWindow/Shop.xml(3): Image.Sprite: there is no Sprite \"Assets/Icons/silver.png\"");
            Scenes.Replace("Home");
            Frames(3);
            Assert.That(World.Find("Door"), Is.Not.Null);
        }
        finally
        {
            // Later tests read from this static folder, so it is put back even after a failure.
            Templates.Folder = before;
        }
    }
}
