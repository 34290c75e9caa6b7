using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Map;

/// <summary>The small panels of the maps.</summary>
public class NoticeTests : MapTest
{
    [SetUp]
    public void Enter() => PlayerStand.EnterMap(Run, "en", 2);

    [Test]
    public void ABoostersNoticeGoesAfterThreeSecondsAndCallsBackOnce()
    {
        const string name = "SelectBtnShowPropPanel";
        var calls = 0;
        for (var notice = 1; notice <= 2; notice++)
        {
            UIManager.GetPanelByName<SelectBtnShowPropPanel>(name)!.FillInfo("Sweet", () => calls++);
            UIManager.OpenPanel(name);
            Assert.That(TimeUntil(() => calls == notice, "its end"), Is.EqualTo(3).Within(0.05));
            Run.Seconds(4);
            Assert.That((calls, MapIsFree), Is.EqualTo((notice, true)));
        }
    }

    [TestCase(1, true)]
    [TestCase(2, false)]
    public void OnlyACityThatIsReachedCanBeEntered(int city, bool isEntered)
    {
        UIManager.GetPanelByName<CityInfoPanel>("CityInfoPanel")!.FillInfo(city);
        UIManager.OpenPanel("CityInfoPanel");
        Run.Seconds(1);
        Run.Tap("CityInfoPanel/BG/EnterBtn");
        Assert.That((Global.IsJumpingScene, PlayerRuntimeData.PlayerSelectedWorld), Is.EqualTo((isEntered, 1)));
    }

    [Test]
    public void TheGiftOfACityPopsOutOpensAndIsGone()
    {
        var show = new SceneObject("Gift");
        var gift = Assets.Load<SceneObject>("Assets/Common/Prefab/Rewards/GiftUnlockAnim")!.Child("AnimPos")!.Copy(show);
        gift.Name = "AnimPos";
        show.Add<CityPassGiftShowAnim>();
        var box = gift.Child("GiftDBAnim")!;
        var popsOut = box.Get<IPlaysClips>()!.Length("lihe0_bengchu") / 1.6;
        Assert.That(TimeUntil(() => box.Get<IPlaysClips>()!.Current == "lihe0_dakai", "its opening"), Is.EqualTo(popsOut).Within(0.05));
        Assert.That(TimeUntil(() => !box.Shown, "its going"), Is.EqualTo(0.5).Within(0.05));
    }
}
