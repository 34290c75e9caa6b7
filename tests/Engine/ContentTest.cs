/*
 * Gives each test a new folder for its templates and puts the former Templates.Folder back
 * afterwards. Derived tests call Write or Load with a path without ending, as Templates expects
 * it.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

/// <summary>Content files of the test's own, in a folder that goes with it.</summary>
public abstract class ContentTest : EngineTest
{
    string folder = "";
    string? before;

    [SetUp]
    public void MakeFolder()
    {
        folder = Path.Combine(Path.GetTempPath(), "tobrellan-tests", Guid.NewGuid().ToString("N"));
        Directory.CreateDirectory(folder);
        before = Templates.Folder;
        Templates.Folder = folder;
    }

    [TearDown]
    public void DropFolder()
    {
        // Following is ended first, while the folder still exists; the setting is static and would
        // otherwise reach into later tests.
        Templates.FollowChanges = false;
        Templates.Folder = before;
        Directory.Delete(folder, recursive: true);
    }

    protected void Write(string path, string text)
    {
        // The path may name folders of its own, such as pieces/row, so these are made before the
        // file.
        var place = Path.Combine(folder, path + ".xml");
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        File.WriteAllText(place, text);
    }

    protected SceneObject Load(string path, string text)
    {
        Write(path, text);
        return Templates.Load(path)!;
    }
}
