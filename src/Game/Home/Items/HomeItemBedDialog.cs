/*
 * Shows the time left until local midnight and, on the recover button, fills the player's energy
 * and closes. Fill resets the state on which OnStep relies to notice a new second, and Close tells
 * YachtItemManager that the item is no longer in use.
 */
namespace Tobrellan.Game;

/// <summary>The bed's window: a nap fills the hearts, and the next one is due at midnight.</summary>
public class HomeItemBedDialog : TopPanel
{
    public SceneObject mLauncher = null!, mCircum = null!, mTimer = null!;
    public Label mRecoveryTxt = null!, mTimerTxt = null!;
    public Button mRecoverBtn = null!;
    public int mUsableCount;
    public int mRemainSecs;

    public override void Init()
    {
        base.Init();
        mRecoverBtn.Click.Add(OnRecover);
    }

    protected override void Fill()
    {
        VoiceManager.PlayOpenDialogSpecial(true);
        (mUsableCount, mRemainSecs) = (0, 0);
        mLauncher.Shown = mCircum.Shown = mRecoverBtn.Usable = false;
        mTimer.Shown = true;
    }

    public override void OnStep()
    {
        var left = (int)TimeSpan.SecondsPerDay - (int)Global.GetLocalTime().TimeOfDay.TotalSeconds;
        // The time left is at least 1, so after Fill has set mRemainSecs to 0 the first step
        // writes the text; later ones write once a second.
        if (mUsableCount > 0 || left == mRemainSecs)
            return;
        mRemainSecs = left;
        // At 23:59:50 ten seconds are left and 00:00:09 is shown. Without the minus one, midnight
        // would give a full day, whose hh part reads 00.
        mTimerTxt.Text = $@"{TimeSpan.FromSeconds(left - 1):hh\:mm\:ss}";
    }

    public void OnRecover()
    {
        PlayerRuntimeData.PlayerEnergy(CommonDefine.Common.GetPlayerMaxEnergy(), true);
        Global.ChangeHubAddTimeBtnStatus(true);
        Close();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        mCircum.TurnBy(360, 20).Ease(Ease.Linear).Loops(0);
    }

    public override void ReviveAnimFinishCallback()
    {
        Tweens.Kill(mCircum);
        base.ReviveAnimFinishCallback();
    }

    public override void Close()
    {
        YachtItemManager.Instance.OnListenLeaveUsingYachtItem();
        base.Close();
    }
}
