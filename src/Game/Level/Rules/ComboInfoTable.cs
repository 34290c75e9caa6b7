namespace Tobrellan.Game.ConfigureTable;

/// <summary>Counts dishes that are served in quick succession.</summary>
public partial class ComboInfoTable
{
    public const int MinUnInterruptedComboCount = 3;
    public const int MaxUnInterruptedComboCount = 8;

    const int activityCombo = 5;

    public static double LastComboTime;   // when the running combo ends; 0: there is none
    public static int LastComboCount;
    public static int LastMaxCombo;
    public static int CurCombo;   // the length told last
    public static bool IsMaxCombo;   // the full combo is still to be shown
    public static int ActivityComboCount;
    public static int ActivityComboGold;

    public System.Action? NoticeGenCombo;
    public Action<int>? NoticeComboCount;
    public Action<int>? NoticeUpdateMaxCombo;
    public Action<int>? NoticeUpdateComboGolds;
    public Action<int>? NoticeComboScore;
    public System.Action? NoticeMaxCombo;

    public int GetMinCombo() => MinUnInterruptedComboCount;
    public int GetMaxCombo() => MaxUnInterruptedComboCount;

    /// <summary>Counts one dish, or <paramref name="Force"/> dishes.</summary>
    public void Active(int Force, bool isUseProp)
    {
        var add = Force != 0 ? Force : 1;
        var now = Clock.Now;
        if (LastComboTime <= 0)
        {
            LastComboCount = add;
            LastComboTime = now + CommonDefine.Common.GetComboDelayTime();
            NoticeComboCount?.Invoke(LastComboCount);
            return;
        }

        // Too late: the dish is lost for the combo, which the next frame settles.
        if (now >= LastComboTime && !isUseProp)
            return;

        LastComboTime = now + CommonDefine.Common.GetComboDelayTime();
        LastComboCount += add;
        NoticeComboCount?.Invoke(LastComboCount);
        Reward(LastComboCount);
    }

    void Reward(int length)
    {
        switch (length)
        {
            case < MinUnInterruptedComboCount:
                break;
            case < MaxUnInterruptedComboCount:
                if (length == MinUnInterruptedComboCount)
                    NoticeGenCombo?.Invoke();
                NoticeUpdateComboGolds?.Invoke(length);
                break;
            case MaxUnInterruptedComboCount:
                NoticeMaxCombo?.Invoke();
                NoticeComboScore?.Invoke(length);
                IsMaxCombo = true;
                NoticeUpdateComboGolds?.Invoke(length);
                LastComboCount = 0;
                NoticeUpdateMaxCombo?.Invoke(0);
                break;
            default:
                LastComboCount = 1;
                NoticeUpdateComboGolds?.Invoke(1);
                NoticeComboCount?.Invoke(1);
                break;
        }
    }

    /// <summary>Closes a combo whose time is up.</summary>
    public void SettlementCombo()
    {
        if (LastComboTime == 0 || Clock.Now <= LastComboTime)
            return;

        if (LastComboCount >= MinUnInterruptedComboCount)
        {
            NoticeGenCombo?.Invoke();
            NoticeComboScore?.Invoke(LastComboCount);
            if (LastComboCount > MaxUnInterruptedComboCount)
                NoticeMaxCombo?.Invoke();
            if (LastComboCount >= activityCombo)
                ActivityComboCount++;
        }
        End();
    }

    /// <summary>The level is over: the running combo counts for nothing.</summary>
    public void GameIsDoneRefreshComboTime()
    {
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_5Combo, 0);
        End();
    }

    void End()
    {
        LastComboCount = 0;
        NoticeComboCount?.Invoke(0);
        LastComboTime = 0;
    }

    public void RestActivityCombo() => ActivityComboCount = ActivityComboGold = 0;

    /// <summary>The target bar stands still while the level does, and so does the combo behind it.</summary>
    public static void MoveDeadline(double seconds)
    {
        if (LastComboTime > 0)
            LastComboTime += seconds;
    }
}
