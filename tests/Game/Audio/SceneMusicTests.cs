using Tobrellan.Game;
using Tobrellan.Tests.Game.Cooking;

namespace Tobrellan.Tests.Game.Anim;

public class SceneMusicTests : CookingTest
{
    [TestCase("City6_Paris", 15)]
    [TestCase("ActivityMap_Event8", 11)]   // borrowed from Venice
    [TestCase("GameScene12", 12)]    // a kitchen has its city's track
    [TestCase("GameScene59", 37)]    // or its own
    [TestCase("GameScene752", 12)]   // or that of its model
    [TestCase("GameScene735", 104)]
    [TestCase("NoSuchPlace", 1)]
    public void EveryPlaceHasItsTrack(string scene, int track) => Assert.That(VoiceManager.TrackOf(scene), Is.EqualTo(track));
}
