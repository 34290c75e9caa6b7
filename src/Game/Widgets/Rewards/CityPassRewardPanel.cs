/*
 * Celebrates a finished city and runs the caller's callback when the panel is gone. FillInfo has
 * to come before Open, which shows the stored values at once. The entry is a chain: the panel
 * appears, the heroine slides in, then the next city's name and the rewards follow. Close plays
 * the way out, lets the prizes fly and, half a second later, has DelayHidePanel hide the panel and
 * call back.
 */
namespace Tobrellan.Game;

/// <summary>A city is finished: its rewards, and the name of the next one.</summary>
public partial class CityPassRewardPanel : MilestonePanel
{
    const float HeroineX = -808;

    // From the template
    public SceneObject AnimPosTrans = null!;
    public Image nextCityImg = null!;
    public UIText nextCityTxtTrans = null!;
    public SceneObject vezAnimTrans = null!;

    public Action? callback;
    public Sprite? nextCitySpr;
    public int nextCityNameTxtId;

    public void FillInfo(List<int> mPropIds, List<int> mPropCounts, int mNameId, Sprite? mCitySpr, Action? mCallBack) =>
        (propIds, propCounts, nextCityNameTxtId, nextCitySpr, callback) = (mPropIds, mPropCounts, mNameId, mCitySpr, mCallBack);

    public override void Open()
    {
        base.Open();
        ShowCityPassRewardsPanelAnim();
    }

    public void ShowCityPassRewardsPanelAnim()
    {
        Get<StateClips>()!.Play("rest");   // the intro's last pose would stay
        Get<SimpleAnimHandle>()!.SetIconSprite(nextCitySpr);
        nextCityTxtTrans.ChangeKey(nextCityNameTxtId, true);
        nextCityTxtTrans.Object.LocalScale = Vector3.Zero;
        bg.Shown = true;
        // Name and rewards hang on the end of the slide, so they come 0.3 seconds after the
        // heroine sets off.
        Appear(() => vezAnimTrans.MoveLocalXTo(HeroineX, 0.3).Ease(Ease.OutBack).OnDone(() =>
        {
            nextCityTxtTrans.ScaleTo(1, 0.2);
            Settle(GetCityPassRewardImgBig);
        }), mPanelImg!.Alpha);
    }

    public void GetCityPassRewardImgBig(int PropID, int Count, SceneObject parent, float duration, float delay) => AddIcon(PropID, Count, parent, duration, delay);

    /// <summary>Rockets on their way still burst.</summary>
    public void FireworkPsStop()
    {
        var rockets = new List<Particles>();
        AnimPosTrans.AllBelow(rockets);
        foreach (var rocket in rockets)
            rocket.Loop = false;
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        // Cleared at once, so another Close during the way out does nothing.
        IsOpened = false;
        nextCityTxtTrans.ScaleTo(0, 0.3);
        vezAnimTrans.MoveLocalTo(Wings.LeftOf(vezAnimTrans.LocalPosition), 0.8).Ease(Ease.InQuad);
        Leave(nextCityImg.Object, () =>
        {
            base.Close();
            Object.ToBack();
            PropManager.SuperHeartCtl(true, 0, 0);
            FlyOut();
            After(0.5, nameof(DelayHidePanel));
        });
    }

    public void DelayHidePanel()
    {
        Object.Shown = false;
        ReviveAnimFinishCallback();
        // The field is emptied before the call, so a callback that fills the panel anew does not
        // have its own callback wiped afterwards.
        var done = callback;
        callback = null;
        done?.Invoke();
    }
}
