/*
 * Checks that a gift animation ignores a tap that comes too early, opens once on a later one, and
 * then destroys itself.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Anim;

public class GiftTests : GameTest
{
    [Test]
    public void AGiftWaitsForTheTapShowsWhatIsInItAndGoes()
    {
        ShareTables();
        var gift = Assets.Load<SceneObject>("Assets/Common/Prefab/Rewards/GiftUnlockAnim")!.Copy().Get<GiftShowEffect>()!;
        var shown = 0;
        gift.SetShowGiftCallback(() => shown++);
        gift.PlayGiftAnim(3);
        Frames(20);
        // Comes while the gift is falling and is not kept for later: 600 frames on, nothing has
        // opened.
        gift.Bgbtn!.Press();
        Frames(600);
        Assert.That((shown, gift.Object.Shown), Is.EqualTo((0, true)), "still falling when it was tapped");
        gift.Bgbtn.Press();
        // A double tap must count as one, or the callback would come twice.
        gift.Bgbtn.Press();
        Frames(60);
        Assert.That(shown, Is.EqualTo(1));
        Frames(120);
        // The variable still holds its reference; the comparison is true because the engine treats
        // a destroyed component as equal to null.
        Assert.That(gift == null, Is.True);
    }
}
