/*
 * Explains the jackpot wheel and shows the wins still missing, the big reward and the time left.
 * Init wires the button and the countdown's end once, while Fill reads the manager's current
 * state. The button closes the panel, and in the city it also starts the next level, unless the
 * panel was opened just as a notice.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>What the jackpot wheel is about, and how many wins it still takes.</summary>
public sealed class LuckyWheelIntroducePanel : OfferPanel
{
    const int IntroduceID1 = 200521, IntroduceID2 = 200522;

    // From the template
    public Button ContinueBtn = null!;
    public Label DiscriptionTxt = null!, DiamondCount = null!;
    public Countdown TimeTxt = null!;
    public JackpotTag HangTag = null!;
    public PrizeWheel Toy = null!;

    /// <summary>
    /// Set by Fill and read at the tap, because the click handler is added in Init, before the
    /// parameters are looked at.
    /// </summary>
    bool justForNotice;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(() =>
        {
            VoiceManager.PlayTouch(true);
            if (justForNotice || !Scenes.Active.Name.Contains("City"))
                Close();
            else
                AutoOpenLevel();
        });
        TimeTxt.Over.Add(() => Common.setImgGray(ContinueBtn.Get<Image>(), true));
    }

    protected override void Fill()
    {
        // Missing parameters, or a value that is not a bool, count as false.
        justForNotice = mParam?.GetParam("justForNotice") is true;
        JackpotLuckyWheelManager.isNeedShowNotice = false;
        // Takes back the grey that the countdown's end puts on the button.
        Common.setImgGray(ContinueBtn.Get<Image>(), false);
        TimeTxt.Ask(static () => JackpotLuckyWheelManager.SecondsLeft(), Common.GetActivityRemainTimeTxt);
        DiscriptionTxt.Text = Introduction(large: 65);
        DiamondCount.Text = $"{JackpotLuckyWheelManager.GetThJackPotBigRewardCount()}";
        HangTag.Fill();
        LuckyWheelCtrl.Dress(Toy, LuckyWheelCtrl.GetCurrentRewardsList());
    }

    /// <summary>How many wins are missing, in letters of this size.</summary>
    internal static string Introduction(int large)
    {
        // At least one win is named: with 3 needed, a streak of 1 gives 2, and a streak of 3 gives
        // 1 instead of 0.
        var missing = Math.Max(1, JackpotLuckyWheelManager.GetNeedWinTotalCount() - JackpotLuckyWheelManager.GetHavenSequenWinTimes());
        return $"{Text(IntroduceID1)} <color=#FF9200><b><size={large}>{missing}</size></b></color> {Text(IntroduceID2)}";
    }

    public override void OpenAnimFinishCallback()
    {
        HangTag.ComeDown();
        base.OpenAnimFinishCallback();
    }

    public void AutoOpenLevel()
    {
        Close();
        NextLevel.Play(onEventMapsToo: false);
    }
}
