/*
 * Tells that a season is about to begin. Filling sets the notice text and gives the countdown a
 * function for the seconds left until the start, not a fixed number; the button only closes the
 * panel.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>A season begins soon.</summary>
public sealed class BattlePassNoticeDialog : OfferPanel
{
    // From the template
    public Button ContinueBtn = null!;
    public Countdown TimeTxt = null!;
    public Label desText = null!;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(Close);
    }

    protected override void Fill()
    {
        InviteFriendsWindow.ShowCounters();
        desText.Text = Text(BattlePassActivity.Instance.GetBattlepassNoticeTipIndex(isTitle: false));
        TimeTxt.Ask(static () => BattlePassActivity.Instance.GetDistanceStartTimeSpan().TotalSeconds, Common.GetActivityRemainTimeTxt);
    }
}
