/*
 * Counts a game's time down and makes the hint button pulse after a while. Each Tick writes the
 * time, starts the red pulse near the end, counts towards the nudge and, at zero, ends the game
 * and runs Fail. _leftTime is stored on each tick and outlives StopClock, so a later StartClock
 * can go on from it.
 */
namespace Tobrellan.Game;

// The time that is left, and the hint button that reminds of itself.
public sealed partial class DfinderPanel
{
    const int Hurry = 10, NudgeAfter = 10;
    static readonly Color calm = Color.Parse("#0749A3"), red = new(1, 0, 0, 1);

    // From the template
    public Label TimeText = null!;
    public SceneObject TimeItem = null!;

    double _leftTime;
    Tween? _leftTimeTween, _leftTimeItemTween, _tipsBtnAnimTween;
    int _tipsBtnAnimCountDown;
    bool _isInTipsBtnAnim;

    void StartClock()
    {
        // A paused clock still has its tween, so it also counts as started; StopClock must run
        // before a new start can take effect.
        if (_leftTimeTween is not null)
            return;
        // Zero stands for a fresh game and gives the full limit, so whoever revives a game must
        // set _leftTime first.
        var seconds = _leftTime == 0 ? _finderItemInfo.LimitTime : _leftTime;
        _tipsBtnAnimCountDown = 0;
        Tick(seconds);
        _leftTimeTween = CDoTween.Common.OneSecondUpdate(seconds, 0, TimeText.Object, Tick);
    }

    void Tick(double sec)
    {
        var isUp = sec <= 0;
        if (isUp)
        {
            sec = 0;
            StopPulse();
        }
        if (sec <= Hurry && _leftTimeItemTween is null)
        {
            _leftTimeItemTween = TimeItem.ScaleTo(1.4f, 0.5).Loops(0, backAndForth: true);
            TimeText.Tint = red;
        }
        TimeText.Text = CommonDefine.Common.GetFormatTimeFromSecond((int)sec);
        // The count rises once per tick, including the one StartClock makes itself, and the tenth
        // starts the nudge. It stands still while the button pulses.
        if (!_isInTipsBtnAnim && ++_tipsBtnAnimCountDown >= NudgeAfter)
            Nudge();
        _leftTime = sec;
        // A game that is already decided must not fail a second time.
        if (!isUp || isOver)
            return;
        EndGame();
        Run(Fail(isTimeUp: true));
    }

    void PauseClock() => _leftTimeTween?.Pause();

    void ResumeClock()
    {
        // Closing a dialog after the end must not set the clock going again.
        if (!isOver)
            _leftTimeTween?.Play();
    }

    void StopClock()
    {
        _leftTimeTween?.Kill();
        _leftTimeTween = null;
        StopPulse();
    }

    void StopPulse()
    {
        _leftTimeItemTween?.Kill();
        _leftTimeItemTween = null;
        TimeText.Tint = calm;
        TimeItem.LocalScale = Vector3.One;
    }

    void Nudge()
    {
        _tipsBtnAnimCountDown = 0;
        _isInTipsBtnAnim = true;
        _tipsBtnAnimTween = PromptBtn.Object.ScaleTo(1.2f, 1).Loops(0, backAndForth: true);
    }

    void StopNudge()
    {
        _isInTipsBtnAnim = false;
        _tipsBtnAnimTween?.Kill();
        _tipsBtnAnimTween = null;
        PromptBtn.Object.LocalScale = Vector3.One;
        // The wait for the next nudge begins anew from here.
        _tipsBtnAnimCountDown = 0;
    }
}
