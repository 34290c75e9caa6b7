/*
 * Opens all templates and scenes of the content folder with Templates.CheckAll; a failure lists
 * each mistake's text.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class ContentFilesTests : EngineTest
{
    [Test]
    public void EveryTemplateAndEverySceneOpensWithoutAMistake()
    {
        Assert.That(Templates.Folder, Does.EndWith("content"));
        Assert.That(Templates.CheckAll().Select(error => error.ToString()), Is.Empty);
    }
}
