/*
 * Shows the events gathered in the manager's ActivityNoticeDic, one as a large poster or several
 * as tiles. Fill builds the notices, and Begin marks them as announced and may put them on the
 * sign-up list. The continue button hands over to the manager, which signs the player up and
 * answers through CloseThisPanel; if no answer comes, the timer from BeginWaitForBusy does so.
 * Those closings end in PlayCloseAnim, which lets the notices fly off and closes the panel.
 */
using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game;

/// <summary>The events that have begun: one large notice, or several side by side under one button.</summary>
public sealed class ActivityNotificationPanel : TopPanel
{
    const string Folder = "Assets/Activity/ActivityNotification/";
    const double LongestWait = 30;

    // From the template
    public SceneObject ContentTrans = null!, Title = null!, Single = null!;
    public Button OKBtn = null!;

    public readonly List<NoticePanelBase> NoticeList = [];

    bool isClosingPanel;

    static ActivityNotificationManager Manager => ActivityNotificationManager.Instance;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        OKBtn.Click.Add(OnContinueBtnClick);
    }

    protected override void Fill()
    {
        isClosingPanel = false;
        NoticeList.ForEach(static notice => notice.Live()?.Object.Destroy());
        NoticeList.Clear();
        var due = Manager.ActivityNoticeDic;
        // A single poster has its own continue and close buttons, so the shared button and title
        // are for two or more.
        OKBtn.Object.Shown = Title.Shown = due.Count > 1;
        foreach (var (name, data) in due)
        {
            // A template that gives no notice is passed over; if none is left, Open closes the
            // panel at once.
            if (AssetsManager.LoadInstance(Folder + data.ActNoticePanel, due.Count > 1 ? ContentTrans : Single)?.Get<NoticePanelBase>() is not { } notice)
                continue;
            NoticeList.Add(notice);
            // Begin stores the event in the notice and must come first, since the Display calls
            // read the seconds left from it.
            notice.Begin(Array.Find(HubEntries.Notices, row => row.Name == name)!);
            if (due.Count > 1)
                notice.DisplayLittlePanel();
            else
                notice.DisplayNormalPanel(OnContinueBtnClick, PlayCloseAnim);
        }
    }

    public override void Open()
    {
        base.Open();
        SetHudTouch(false);
        if (NoticeList.Count == 0)
            Close();
    }

    public override void OnBackKey() => PlayCloseAnim();

    public void OnContinueBtnClick()
    {
        VoiceManager.PlayTouch(true);
        // If isFirstReceiveData is still true after this call, the manager has not closed the
        // panel: it stopped for the name or is waiting for answers.
        Manager.CheckAndEnrolActivity();
        // The name comes first; then the same notices are back.
        if (PlayerRuntimeData.CheckIsDefaultName() && Manager.isFirstReceiveData)
            Close();
    }

    /// <summary>An answer that never comes must not hold the player.</summary>
    public void BeginWaitForBusy() => After(LongestWait, nameof(StopWaiting));

    public void StopWaiting()
    {
        EventStateManager.Instance.CloseLoadingPanel();
        CloseThisPanel(false, EActivityType.EAT_None);
    }

    public void CloseThisPanel(bool flySuperHeart, EActivityType activityType)
    {
        Cancel(nameof(StopWaiting));
        // After a successful sign-up the heart flies first and the panel closes when BeforeClose
        // calls back; otherwise it closes right away.
        if (flySuperHeart && NoticeList.Find(notice => notice.MType == activityType) is { } joined)
            joined.BeforeClose(PlayCloseAnim);
        else
            PlayCloseAnim();
    }

    /// <summary>Every notice flies into its button.</summary>
    public void PlayCloseAnim()
    {
        // Close button, back key and a late answer can all lead here; the flag keeps the flight
        // from starting twice and is reset by Fill.
        if (isClosingPanel || !IsOpened)
            return;
        isClosingPanel = true;
        // The notices move to the panel's parent so that they can go on flying after it has
        // closed. They destroy themselves at the end, so the list lets go of them.
        var layer = Object.Parent;
        foreach (var notice in NoticeList)
        {
            notice.Object.SetParent(layer);
            notice.OnClose(null);
        }
        NoticeList.Clear();
        Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        SetHudTouch(true);
        base.Close();
    }

    static void SetHudTouch(bool isOn) => UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.SetTouchEnable(isOn);
}
