namespace Tobrellan.Game;

/// <summary>Tells the player on the map, once for each run, which events have begun, and signs him up for those that need it.</summary>
public sealed class ActivityNotificationManager : Singleton<ActivityNotificationManager>
{
    public const string ActivityNotificationPanel = "ActivityNotificationPanel";

    public enum EActivityType
    {
        EAT_None = -1,
        EAT_DuvedeDeviv = 0,
        EAT_FruitRun = 1,
        EAT_RainBowRush = 2,
        EAT_Champinons = 3,
        EAT_GoldenHat = 4,
        EAT_GuildTournament = 5,
        EAT_LuckyWheel = 6,
    }

    /// <summary>An event that has begun and was not announced yet.</summary>
    public readonly record struct ActivityData(int ActivityID, string ActEndTime, string ActNoticePanel);

    public readonly OrderedDictionary<string, ActivityData> ActivityNoticeDic = [];
    public readonly List<EActivityType> needEnrolActivitys = [];

    /// <summary>Nothing has come back yet from the sign-ups of this opening.</summary>
    public bool isFirstReceiveData = true;

    static ActivityNotificationPanel? Panel => UIManager.GetExistencePanelByName<ActivityNotificationPanel>(ActivityNotificationPanel);

    public void CheckNeedShowNoticePanel()
    {
        ActivityNoticeDic.Clear();
        needEnrolActivitys.Clear();
        foreach (var notice in HubEntries.Notices)
        {
            if (!notice.IsDue())
                continue;
            var (id, end) = notice.Run();
            if (CheckActivity(id, notice.Name, end))
                ActivityNoticeDic[notice.Name] = new(id, end, notice.Template);
        }
        if (ActivityNoticeDic.Count > 0)
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(ActivityNotificationPanel, null, null, -1);
    }

    /// <summary>Another run than the one that was announced last, or the same with a new end.</summary>
    public bool CheckActivity(int eventID, string actName, string endTime) =>
        PlayerRuntimeData.GetActivityItemInfo(actName) is not { } seen || (endTime != "" && (seen.ActEventID != eventID || seen.ActEndTime != endTime));

    public void SetActivityData(string actName)
    {
        if (ActivityNoticeDic.TryGetValue(actName, out var shown))
            SetActivityData(actName, shown.ActEndTime, shown.ActivityID);
    }

    public void SetActivityData(string actName, string endTime, int eventId)
    {
        if (PlayerRuntimeData.GetActivityItemInfo(actName) is null)
            PlayerRuntimeData.CreateNewActivityData(eventId, actName, endTime);
        else
            PlayerRuntimeData.SetActivityNewData(eventId, actName, endTime);
    }

    /// <summary>Who has found the way in by himself need not be told of the event.</summary>
    public void SetJoined(IRankedContest contest)
    {
        if (Array.Find(HubEntries.Notices, notice => notice.Contest?.Invoke() == contest) is not { } notice)
            return;
        var (id, end) = notice.Run();
        SetActivityData(notice.Name, end, id);
    }

    public void AddNewNeedEnrolActivity(EActivityType type)
    {
        if (!needEnrolActivitys.Contains(type))
            needEnrolActivitys.Add(type);
    }

    public void RemoveActivityInEnrolList(EActivityType type) => needEnrolActivitys.Remove(type);

    // Signing up

    /// <summary>The player has confirmed what he was told.</summary>
    public void CheckAndEnrolActivity()
    {
        isFirstReceiveData = true;
        if (needEnrolActivitys.Count == 0)
        {
            CloseActivityNoticePanel(false, EActivityType.EAT_None);
            return;
        }
        if (!ContestSignUp.IsOnline)
        {
            UIManager.OpenPanel("NetOffLineDialog");
            CloseActivityNoticePanel(false, EActivityType.EAT_None);
            return;
        }
        if (!CheckSaveDataLocalName())
            return;
        UIManager.OpenPanel(EventStateManager.Busy);
        Panel?.BeginWaitForBusy();
        foreach (var type in needEnrolActivitys.ToArray())
            ActivityEnrol(type);
    }

    public bool CheckSaveDataLocalName() => ContestSignUp.HasName(ActivityNotificationPanel);

    public void ActivityEnrol(EActivityType activityType)
    {
        if (Array.Find(HubEntries.Notices, notice => notice.Type == activityType) is not { Contest: { } find } notice)
            return;
        var contest = find();
        contest.CheckActivityStatus();
        if (contest.GetActivityStatus() == EventActivityStatus.isWaitRegister)
            contest.GetEventUserData(true, () => OnGetDataSuccess(notice), OnGetDataFail);
        else if (isFirstReceiveData)
            OnGetDataFail();
    }

    // One heart flies for all of them, but each brings its gift.
    void OnGetDataSuccess(EventNotice notice)
    {
        SetActivityData(notice.Name);
        ContestSignUp.GiveHeart();
        if (!isFirstReceiveData)
            return;
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(notice.Board, null, null, -1);
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear(notice.Board, false);   // the first endless heart brings a lesson
        EventStateManager.Instance.CloseLoadingPanel();
        CloseActivityNoticePanel(true, notice.Type);
    }

    public void OnGetDataFail()
    {
        if (!isFirstReceiveData)
            return;
        EventStateManager.Instance.CloseLoadingPanel();
        CloseActivityNoticePanel(false, EActivityType.EAT_None);
    }

    public void CloseActivityNoticePanel(bool enrolSuccess, EActivityType activityType)
    {
        isFirstReceiveData = false;
        Panel?.CloseThisPanel(enrolSuccess, activityType);
    }
}
