/*
 * Shows a badge for each achievement whose status is EARS_Noticing, one after another. Open
 * gathers their ids, then ShowNotice and Delay2SecsShowNext take turns: the first takes an id off
 * the list, records it and raises its badge, the second waits, lowers the badge and asks for the
 * next. An empty list ends the show through Close. Close also records the ids still waiting,
 * whichever way it was reached.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A badge rises for each achievement that was reached. A tap on it leads to its reward, a tap beside it ends the show.</summary>
public partial class AchievementShowDialog : WinBase
{
    public const float ShowItem_Y = 300;

    public SceneObject AchieventShowItemTemplate = null!;   // from the template

    public bool ItemCanClick = true;

    readonly List<int> NoticeObjKeyList = [];   // not yet shown
    readonly List<SceneObject> mNoticeObjList = [];

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Get<Button>()!.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        if (mParam?.GetParam("CanOnClick") is bool canClick)
            ItemCanClick = canClick;
        // Ends what an earlier opening left running, so that ids aren't listed twice and two
        // chains of badges don't run at once.
        Clear();
        NoticeObjKeyList.AddRange(PlayerRuntimeData.WaitNotifications
            .Where(static notice => notice.Value == (int)EAchievementRuntimeStatus.EARS_Noticing).Select(static notice => notice.Key));
        Object.ToFront();
        Object.Shown = true;
        SetBasetBtnInteractable();
        mPanelImg!.Tint = new(0.02f, 0, 0.04f, 0);
        mPanelImg.FadeTo(0.7f, 0.3);
        // Scheduled as a method rather than a lambda, so that Clear can cancel it by the same
        // name.
        After(0, ShowNotice);
    }

    public void ShowNotice()
    {
        if (NoticeObjKeyList is not [var id, ..])
        {
            Close();
            return;
        }
        // Taken off the list before it is recorded, so Close won't record the same id again.
        NoticeObjKeyList.RemoveAt(0);
        PlayerRuntimeData.RecordNoticedAchi(id);
        VoiceManager.PlayGetAchiveSound(true);

        var badge = MakeBadge(id);
        // This id is already off the list, so a count of 0 means the last badge, which stays 3
        // seconds instead of 1.
        var stay = NoticeObjKeyList.Count == 0 ? 3 : 1;
        FadeItem(badge, 1, 0.7f);
        badge.ScaleTo(1, 0.7).Ease(Ease.OutBack);
        // The wait begins only when the rise is over. It runs under its method's name, by which
        // Clear stops it.
        badge.MoveLocalTo(badge.LocalPosition + new Vector3(0, ShowItem_Y, 0), 0.7).Ease(Ease.InOutExpo).OnDone(() => Run(Delay2SecsShowNext(badge, stay), nameof(Delay2SecsShowNext)));
    }

    SceneObject MakeBadge(int id)
    {
        // The copy is named after the achievement's id, and AchievementsStage finds it by that
        // name.
        var badge = AchieventShowItemTemplate.Copy(Object);
        (badge.Name, badge.LocalScale, badge.Shown) = ($"{id}", Vector3.Zero, true);
        var (table, texts) = (CDManager.Data<AchievementInfoTable>(), LanguageManager.Instance);
        badge.Child("AchiTypeImg")!.Get<Image>()!.Sprite = AchievementMedal.Of(id, isLit: true);
        badge.Child("name")!.Get<Label>()!.Text = texts.GetText(table.GetNameID(id));
        badge.Child("Deed")!.Get<Label>()!.Text = texts.GetText(table.GetDescribeID(id)).Replace("{0}", $"{table.GetCompleteCondition(id)?.FirstOrDefault()?.num}");
        if (ItemCanClick)
            AddAchieventShowItemOnClick(badge);
        mNoticeObjList.Add(badge);
        return badge;
    }

    public void AddAchieventShowItemOnClick(SceneObject item) => item.Get<Button>()!.Click.Add(() =>
    {
        // During a tutorial the tap is ignored, and the show goes on.
        if (BeginnerGuideManager.IsTutorialOpening)
            return;
        UIManager.OpenPanel("AchievementPanel");
        Close();
    });

    public void FadeItem(SceneObject parent, float endValue, float sec) => parent.Get<Fader>()!.FadeTo(endValue, sec);

    public IEnumerator<Wait> Delay2SecsShowNext(SceneObject item, float waitTime)
    {
        item.Get<ClipPlayer>()!.Play("shine");
        yield return Wait.Seconds(waitTime);
        item.Child("PSGameObj")!.Shown = false;
        FadeItem(item, 0, 0.4f);
        // The next badge rises while this one is still going down, as ShowNotice doesn't wait for
        // the tween.
        item.MoveLocalTo(item.LocalPosition - new Vector3(0, ShowItem_Y, 0), 0.4).OnDone(item.Destroy);
        ShowNotice();
    }

    public override void Close()
    {
        // A tap and the end of the list can both lead here; the second call has nothing left to
        // do.
        if (!IsOpened)
            return;
        base.Close();
        // What was not shown is not shown later either: its reward waits in the list.
        NoticeObjKeyList.ForEach(PlayerRuntimeData.RecordNoticedAchi);
        // Comes after the recording above, since it empties the list of ids.
        Clear();
        Object.Shown = false;
        PlayerRuntimeData.sIsNoticeAchi = false;
        ReviveAnimFinishCallback();
    }

    void Clear()
    {
        Cancel(ShowNotice);
        Stop(nameof(Delay2SecsShowNext));
        NoticeObjKeyList.Clear();
        // Badges that went down have destroyed themselves but are still listed, so Live has to
        // sort them out.
        mNoticeObjList.ForEach(static badge => badge.Live()?.Destroy());
        mNoticeObjList.Clear();
    }
}
