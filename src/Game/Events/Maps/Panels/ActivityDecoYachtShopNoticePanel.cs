/*
 * Offers the way to the yacht's hall on floor 4 and counts down the time its shop has left,
 * closing when that runs out. Each Fill restarts the countdown and marks the shop as announced.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>Tells of the festival's decorations for the yacht's hall.</summary>
public class ActivityDecoYachtShopNoticePanel : TopPanel
{
    const int HallFloor = 4;

    // From the template
    public Button playBtn = null!;
    public Countdown timeText = null!;

    public override void Init()
    {
        base.Init();
        playBtn.Click.Add(static () => Global.JumpSceneToHome(HallFloor));
        timeText.Over.Add(Close);
    }

    protected override void Fill()
    {
        timeText.Ask(static () => FestivalActivityData.Instance.YachtShopSecondsLeft, GetActivityRemainTimeTxt);
        FestivalActivityData.Instance.SetShopAnnounced();
    }
}
