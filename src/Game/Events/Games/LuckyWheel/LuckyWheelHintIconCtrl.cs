/*
 * Shows the win streak towards the jackpot wheel as a bar, a label and a countdown.
 * GameWinPanelInitUI and PlayDownAnim both read the manager's numbers through InitHint and, after
 * a wait, let CountWin bring in the newest win. GameWinPanelHideUI stops what is still pending,
 * and PlayUpHideAnim does so before it shrinks the sign away, which also happens when the
 * countdown ends.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>A sign on panels after a level: how many wins in a row are still missing until the jackpot wheel turns.</summary>
public partial class LuckyWheelHintIconCtrl : Component
{
    // From the template
    public float TargetPos_Y = -450;
    public Countdown RemainTime = null!;
    public Slider WinTimeSlider = null!;
    public Label SliderTxt = null!, RewardInfoTxt = null!;

    public int wintimes, totalneedtimes;
    public bool isInRestaurant;

    public override void OnCreate() => RemainTime.Over.Add(() => PlayUpHideAnim(0.5f));

    public void InitHint()
    {
        // The sign is turned round: the template's -450 puts the object at +450.
        Object.LocalPosition = new(0, -TargetPos_Y, 0);
        isInRestaurant = Scenes.Active.Name.Contains("GameScene");
        RewardInfoTxt.Text = $"{JackpotLuckyWheelManager.GetThJackPotBigRewardCount()}";
        totalneedtimes = JackpotLuckyWheelManager.GetNeedWinTotalCount();
        // A streak beyond the goal is cut to it, so the label can't read 4/3. The goal has to be
        // read first.
        wintimes = Math.Min(JackpotLuckyWheelManager.GetHavenSequenWinTimes(), totalneedtimes);
        SetWinTimesSliderValue();
        UpdateTime();
    }

    public void UpdateTime() => RemainTime.Ask(static () => JackpotLuckyWheelManager.SecondsLeft(), Common.GetActivityRemainTimeTxt);

    /// <summary>After a level it begins before the win, which then comes in.</summary>
    public void SetWinTimesSliderValue() => Show(isInRestaurant ? Math.Max(0, wintimes - 1) : wintimes);

    public void SetIcoBtnOnClickAction(Action action)
    {
        var button = Get<Button>()!;
        // Clearing first leaves one action on the button, however often the sign is set up again.
        button.Click.Clear();
        button.Click.Add(action);
    }

    public void GameWinPanelInitUI()
    {
        InitHint();
        After(1.6, CountWin);
    }

    public void PlayDownAnim()
    {
        InitHint();
        After(1, CountWin);
    }

    public void GameWinPanelHideUI()
    {
        CancelAll();
        Tweens.Kill(WinTimeSlider);
        RemainTime.Stop();
    }

    public void PlayUpHideAnim(float delaytime)
    {
        GameWinPanelHideUI();
        Object.ScaleTo(0, 0.5).Ease(Ease.InBack).Delay(delaytime).OnDone(() => Object.Shown = false);
    }

    void CountWin()
    {
        // Elsewhere InitHint has shown the full count already. With 2 of 3 wins the bar runs from
        // 1/3 to 2/3, and the label follows when the bar has arrived.
        if (isInRestaurant)
            Tweens.To(WinTimeSlider, static bar => bar.Value, static (bar, now) => bar.Value = now, wintimes / (float)totalneedtimes, 0.3).Ease(Ease.Linear).OnDone(() => Show(wintimes));
    }

    void Show(int wins)
    {
        WinTimeSlider.Value = wins / (float)totalneedtimes;
        SliderTxt.Text = $"{wins}/{totalneedtimes}";
    }
}
