/*
 * Checks when taps are let through while several callers hold locks. A lock is known by its type
 * and key, and taps return once the last is released. An open tutorial overrules the others, but
 * their locks are still recorded and count again when it ends.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class TouchLockTests : GameTest
{
    [SetUp]
    public void AddApplication()
    {
        var app = new SceneObject("Application").Add<Global>();
        app.Enabled = false;   // without its start
    }

    static bool Free => TouchEventsManager.CheckTouchEnable();

    static void Lock(TouchEventsType type, string key) => TouchEventsManager.SetEventsEnable(type, key, false, false);

    static void Release(TouchEventsType type, string key) => TouchEventsManager.SetEventsEnable(type, key, true, false);

    [Test]
    public void TapsComeBackWithTheLastLock()
    {
        Lock(TouchEventsType.Map, "A");
        // The same type and key again is still one lock, so a single release is enough for it.
        Lock(TouchEventsType.Map, "A");
        Lock(TouchEventsType.OpenPanel, "B");
        Release(TouchEventsType.Map, "A");
        Assert.That(Free, Is.False);
        Release(TouchEventsType.OpenPanel, "B");
        Assert.That(Free);
    }

    [Test]
    public void ATutorialDecidesAloneUntilItEnds()
    {
        Lock(TouchEventsType.OpenTutorial, "1013");
        // The tutorial allows taps itself; the panel's lock that follows must not take them away.
        TouchEventsManager.SetTouchEnable(true, false);
        Lock(TouchEventsType.OpenPanel, "ShopPanel");
        Assert.That(Free, "a panel locked the tutorial's taps");
        Release(TouchEventsType.OpenTutorial, "1013");
        // Looks at the remaining locks, where ShopPanel is still held, and blocks taps again.
        TouchEventsManager.CheckEventsAfterTutorialEnd();
        Assert.That(Free, Is.False, "the panel's lock is forgotten");
    }
}
