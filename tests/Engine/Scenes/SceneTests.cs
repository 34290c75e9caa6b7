/*
 * Loads small scenes with Scenes.Replace, Add and Drop and checks what stands afterwards and in
 * which order components hear of it. WriteScenes lays out three scene files before each test, and
 * their Herald components write a line to one static list when they are created, shown, first run
 * and destroyed. A request takes effect only as frames pass, so a test asks, runs Frames, and then
 * looks at the list, Scenes.Active or World.Find.
 */
using Tobrellan.Engine;
using Order = Tobrellan.Engine.OrderAttribute;

namespace Tobrellan.Tests.Engine;

public class SceneTests : ContentTest
{
    static readonly List<string> calls = [];

    public class Herald : Component
    {
        public string Says = "";
        public SceneObject? Friend;
        public override void OnCreate() => calls.Add($"create {Says}");
        public override void OnShow() => calls.Add($"show {Says}");
        public override void OnFirstFrame() => calls.Add($"first {Says}");
        public override void OnDestroy() => calls.Add($"destroy {Says} in {Scenes.Active}");
    }

    /// <summary>
    /// WorldMap names this one's node last, yet it is created and shown before the plain Herald.
    /// Only Create is set, so the first frames still come in file order: map, then manager.
    /// </summary>
    [Order(Create = -10)]
    public class EarlyHerald : Herald;

    [SetUp]
    public void WriteScenes()
    {
        // The list is static and outlives a test, so lines from the previous one would spoil the
        // comparison.
        calls.Clear();
        Write("Assets/Scenes/Title", """
            <scene>
              <node name="LogoBg"><Herald Says="title" /></node>
              <node name="Keeper" />
            </scene>
            """);
        Write("Assets/Scenes/WorldMap", """
            <scene>
              <node name="LogoBg"><Herald Says="map" Friend="@/Late" /></node>
              <node name="Late"><EarlyHerald Says="manager" /></node>
            </scene>
            """);
        Write("Assets/Scenes/Loading", """<node name="LoadingPanel"><Herald Says="loading" /></node>""");
    }

    static void Enter(string name)
    {
        Scenes.Replace(name);
        Frames(3);
        // Drops the lines of the entry itself, so that a test sees only what its own steps cause.
        calls.Clear();
    }

    [Test]
    public void AHeldSceneRestsUntilItIsReleasedAndKeptObjectsLiveOn()
    {
        Enter("Title");
        var keeper = World.Find("Keeper")!;
        keeper.KeepAcrossScenes();
        var oldLogo = World.Find("LogoBg");

        var load = Scenes.Replace("WorldMap", hold: true);
        Assert.That(load.Progress, Is.Zero);
        Frames(20);
        // While held, loading stops at 0.9 and Title stays active, however many frames pass.
        Assert.That((load.Progress, load.HasEnded, Scenes.Active.Name), Is.EqualTo((0.9f, false, "Title")));

        load.Done.Add(() => calls.Add("done"));
        load.Release();
        Frames(1);
        // One frame after the release does the whole change: the old scene goes while it is still
        // active, all are created before any is shown, and Done comes last. Keeper has no Herald
        // and so adds no line.
        Assert.That(calls, Is.EqualTo(new[] { "destroy title in Title", "create manager", "create map", "show manager", "show map", "done" }));
        Frames(1);
        Assert.That(calls[6..], Is.EqualTo(new[] { "first map", "first manager" }));
        // The variable still holds the old logo, so == null tells that the object was destroyed,
        // not that the reference is empty.
        Assert.That((load.Progress, Scenes.Active.Name, oldLogo == null, keeper == null), Is.EqualTo((1f, "WorldMap", true, false)));
        var logo = World.Find("LogoBg")!;
        Assert.That(logo.Get<Herald>()!.Says, Is.EqualTo("map"));
        Assert.That(logo.Get<Herald>()!.Friend == World.Find("Late") && World.Find("Keeper") == keeper, Is.True);
    }

    [Test]
    public void AnAddedSceneBecomesActiveWhenTheOldOneIsDropped()
    {
        Enter("Title");
        Scenes.Add("Loading");
        Assert.That(Scenes.IsLoaded("Loading"), Is.False);
        Frames(1);
        Assert.That((Scenes.IsLoaded("Loading"), Scenes.Active.Name), Is.EqualTo((true, "Title")));
        Scenes.Drop("Title");
        Frames(1);
        Assert.That((Scenes.Active.Name, World.Find("LogoBg") is null, World.Find("LoadingPanel")!.Scene.Name), Is.EqualTo(("Loading", true, "Loading")));
    }

    [Test]
    public void AMissingSceneChangesNothing()
    {
        Enter("Title");
        Write("UIWindow/Shop", "<node />");
        // The short name and the full path with its ending both count. The shop is a template
        // outside the scenes folder, so it is no scene.
        Assert.That((string[])["WorldMap", "Assets/Scenes/WorldMap.xml", "worldmap2", "UIWindow/Shop"], Has.Exactly(2).Matches<string>(Scenes.Exists));
        var load = Scenes.Replace("Nowhere");
        Frames(3);
        ExpectLog("there is no scene \"Nowhere\"");
        Assert.That((load.HasEnded, load.Failed, Scenes.Active.Name), Is.EqualTo((true, true, "Title")));
    }

    [Test]
    public void F5EntersTheSceneAgainWithItsChanges()
    {
        Templates.FollowChanges = true;
        Enter("Title");
        Write("Assets/Scenes/Title", """<scene><node name="NewBg" /></scene>""");
        // A fixed, far older time makes the file differ from its first version even if both were
        // written within one tick of the clock.
        File.SetLastWriteTimeUtc(Path.Combine(Templates.Folder!, "Assets/Scenes/Title.xml"), new DateTime(2001, 1, 1, 0, 0, 0, DateTimeKind.Utc));
        Input.Push(new InputEvent(InputKind.KeyDown) { Key = Key.F5 });
        Frames(4);
        Assert.That((World.Find("NewBg") is null, World.Find("LogoBg") is null, Scenes.Active.Name), Is.EqualTo((false, true, "Title")));
    }
}
