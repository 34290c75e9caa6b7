/*
 * Shows one festival task as a row and serves its play, receive and gift buttons. SetData stores
 * the task, hooks up the buttons through Init and paints the row from the task's status in
 * RefreshInfo. A sign-in task is advanced by its own play button, while other types lead the
 * player to their target. Both sign-in and a collected reward end in Grant, which gives the
 * treasure, repaints the row and plays the animation. The click handlers read data, so SetData has
 * to come before the first click.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ConfigureTable.EActivityTaskStatus;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A row of the festival's tasks.</summary>
public class FestivalActivityTaskItem : Component
{
    const int DailySignInRewardID = 8100303, GiftLook = 6, SignInText = 200753, GoText = 200312;

    // From the template
    public Label titleTxt = null!, descriptionTxt = null!, progressTxt = null!;
    public Image InfoImg = null!;
    public Slider progressImg = null!;
    public Button playBtn = null!, giftbtn = null!, receiveBtn = null!;
    public UIText playTxt = null!;
    public SceneObject OKImg = null!;
    public Breathe giftAnim = null!;

    ActivityTaskData? data;
    Action? receivedCallBack;
    ChristmasTaskPanel? parentPanel;
    bool isInit;

    static ActivityTaskInfoTable Table => CDManager.Data<ActivityTaskInfoTable>();

    int rewardID => Table.GetRewardID(data!.Id);
    bool IsSignIn => data!.Type == EActivityTaskType.SignIn;

    public void SetData(ActivityTaskData data, Action callback, ChristmasTaskPanel parentPanel)
    {
        (this.data, receivedCallBack, this.parentPanel) = (data, callback, parentPanel);
        Init();
        RefreshInfo();
    }

    public void Init()
    {
        // SetData may run again on the same row; without this guard the handlers would be added
        // again and one click would run them twice.
        if (isInit)
            return;
        isInit = true;
        playBtn.Click.Add(OnPlayBtnClickHandle);
        receiveBtn.Click.Add(OnReceivedBtnClickHandle);
        giftbtn.Click.Add(() =>
        {
            // A waiting reward is collected straight from the gift; in other states the click
            // opens the gift dialog for that reward.
            if (data!.Status == EDTS_WaitReward)
                OnReceivedBtnClickHandle();
            else
                parentPanel!.ShowGiftDialog(rewardID, giftbtn.Object);
        });
    }

    public void RefreshInfo()
    {
        var (words, id) = (LanguageManager.Instance, data!.Id);
        titleTxt.Text = words.GetText(Table.GetNameID(id));
        descriptionTxt.Text = words.GetText(Table.GetDesTextID(id));
        // Progress outside the range from 0 to just below Target is shown as full: 3 of 5 gives
        // 3/5, but 7 or -1 gives 5/5.
        RefreshProgress(data.Progress >= 0 && data.Progress < data.Target ? data.Progress : data.Target, data.Target);
        // If no sprite is found under the name, the row keeps the one it has.
        InfoImg.Sprite = Assets.Load<Sprite>("art/hub/" + Table.GetUseImgName(id)) ?? InfoImg.Sprite;
        (OKImg.Shown, playBtn.Object.Shown, receiveBtn.Object.Shown) = (data.Status == EDTS_Completed, data.Status == EDTS_Running && ActivityTaskManager.CanGoTo(data.Type), data.Status == EDTS_WaitReward);
        playTxt.ChangeKey(IsSignIn ? SignInText : GoText, true);
        playBtn.Usable = true;
        giftAnim.Enabled = data.Status == EDTS_WaitReward;
        // The gift turns grey once the task is completed, except for a sign-in task whose progress
        // is zero or more.
        SetGiftStatus(true, data.Status == EDTS_Completed && !(IsSignIn && data.Progress >= 0));
    }

    public void RefreshProgress(int progress, int maxValue)
    {
        progressTxt.Text = $"{progress}/{maxValue}";
        // The cast keeps the fraction, so 3 of 5 gives 0.6; a maximum of zero leaves the bar empty
        // instead of dividing by it.
        progressImg.Value = maxValue > 0 ? (float)progress / maxValue : 0;
    }

    public void SetGiftStatus(bool isDisplay, bool isGrey)
    {
        giftbtn.Object.Shown = isDisplay;
        CommonDefine.Common.SetTargetGray(giftbtn.Object, isGrey, true);
    }

    public void OnPlayBtnClickHandle()
    {
        VoiceManager.PlayTouch(true);
        if (!IsSignIn)
        {
            ActivityTaskManager.Instance.GoToTaskTarget(data!.Type);
            return;
        }
        // Stops a second click while the sign-in is counted. RefreshInfo, called from Grant, makes
        // the button usable again but shows it just for a running task.
        playBtn.Usable = false;
        ActivityTaskManager.Instance.AddItemProgress(data!.Id, 1);
        Grant(DailySignInRewardID);
    }

    public void OnReceivedBtnClickHandle()
    {
        if (data!.Status != EDTS_WaitReward)
            return;
        VoiceManager.PlayTouch(true);
        // The status is set before Grant, because Grant repaints the row by status.
        ActivityTaskManager.Instance.SetItemCompleted(data.Id);
        DataAnalysis.RecordActivityTaskCompleted("Christmas", data.Id);
        Grant(rewardID);
    }

    void Grant(int treasure)
    {
        PlayerRuntimeData.GetBonusItem(treasure);
        RefreshInfo();
        AnimationHelp.ShowGiftRewardsAnimNew(treasure, GiftLook, receivedCallBack, null, null);
    }
}
