/*
 * Fills the milestone panel with a city's rewards and the next city's name and picture. FillInfo
 * only stores values, so it can and must come before Open, which sets up the children and shows
 * them at once. Close runs in two timed stages and ends in DelayHidePanel, which reports to the
 * caller.
 */
namespace Tobrellan.Game;

/// <summary>A city is finished: its rewards, and the name of the next one.</summary>
public partial class CityPassRewardPanel : MilestonePanel
{
    public Image? nextCityImg;
    public UIText? nextCityTxtTrans;
    public Action? callback;
    public Sprite? nextCitySpr;
    public int nextCityNameTxtId;

    public override void Init()
    {
        base.Init();
        nextCityImg = Child("AnimPos/Icon")?.Get<Image>();
        // bg is found by base.Init, so this lookup has to follow it.
        nextCityTxtTrans = bg?.Child("nextCityTxt")?.Get<UIText>();
    }

    public void FillInfo(List<int> mPropIds, List<int> mPropCounts, int mNameId, Sprite? mCitySpr, Action? mCallBack) =>
        (propIds, propCounts, nextCityNameTxtId, nextCitySpr, callback) = (mPropIds, mPropCounts, mNameId, mCitySpr, mCallBack);

    public override void Open()
    {
        base.Open();
        ShowCityPassRewardsPanelAnim();
    }

    public void ShowCityPassRewardsPanelAnim()
    {
        if (nextCityImg is not null)
        {
            nextCityImg.Sprite = nextCitySpr;
            nextCityImg.Enabled = nextCitySpr is not null;
        }
        nextCityTxtTrans?.ChangeKey(nextCityNameTxtId, true);
        Appear(true);
    }

    /// <summary>Rockets on their way still burst.</summary>
    public void FireworkPsStop()
    {
        var rockets = new List<Particles>();
        Child("AnimPos")?.AllBelow(rockets);
        foreach (var rocket in rockets)
            rocket.Loop = false;
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        // Cleared now and not only in base.Close 0.8 seconds later, so a second Close in between
        // does nothing.
        IsOpened = false;
        Leave(nextCityImg?.Object, () =>
        {
            base.Close();
            PropManager.SuperHeartCtl(true, 0, 0);
            FlyOut();
            // Leaves time for the icons (0.2 seconds) and the backdrop (0.3) to go; the panel is
            // hidden about 1.3 seconds after Close.
            After(0.5, nameof(DelayHidePanel));
        });
    }

    public void DelayHidePanel()
    {
        Object.Shown = false;
        // PlayReviveAnimation is not used here, so its end is called by hand; otherwise
        // AndroidEscapeCloseCallBack would not run.
        ReviveAnimFinishCallback();
        var done = callback;
        callback = null;
        done?.Invoke();
    }
}
