/*
 * Checks on arrival which notices are due and hands most of them to MultiPanelCtrl through Queue,
 * while the next level's panel is opened directly. Flags in Global and PlayerRuntimeData ask for a
 * notice, and the check that answers one takes it down or marks it as told. The sign-in reminder
 * spans two checks: the daily gift or a certain win raises it, and
 * CheckAutoShowConnectToFaceBookPanel uses it up, so the gift has to be checked first for both to
 * happen on one visit.
 */
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// What the map has to tell on arrival: the day's gift, achievements, the next level, a word on friends or on rating the game.
public partial class MainSceneManager
{
    const int FriendsReminderLevel = 10020221;
    const int EventRestaurants = 4;
    const string SignInReminder = "SignInReminder";   // the day on which it came last
    const int DaysBetweenReminders = 7;

    static bool isReminderDue;

    /// <summary>Outlives the map: on a busy one there may be no room for it.</summary>
    public bool IsNeedRemindLogFb { get => isReminderDue; set => isReminderDue = value; }

    public void CheckAutoShowDailyRewardPanel(int debugForceDay = -1)
    {
        // -1 means that no day is forced. Any other value opens the panel even when it is not due,
        // and passes IsReward as false.
        var isForced = debugForceDay != -1;
        if (!isForced && !DailyRewardPanel.IsDue)
            return;
        Queue("DailyRewardPanel", new UIParam().SetSingParam("IsReward", !isForced).SetSingParam("ForceDay", debugForceDay));
        // Who has begun a week of gifts would lose it if he left after a lesson.
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear("DailyRewardPanel", !DailyRewardPanel.HasBegun);
        PlayerRuntimeData.ReSetClearWatchAdsFlag(WatchAdsType.NormalWatch);
        // Adds to a reminder that is still open instead of replacing it, and a forced day does not
        // raise one.
        IsNeedRemindLogFb |= !isForced && Global.IsNeedRemindLogFb();
    }

    public void CheckAutoShowAchievementShowDialog()
    {
        if (PlayerRuntimeData.sIsNoticeAchi || !PlayerRuntimeData.IsHaveWaitNoticeAchi())
            return;
        // Set when the dialog is queued, so further calls stay silent until the flag is taken
        // down.
        PlayerRuntimeData.sIsNoticeAchi = true;
        Queue("AchievementShowDialog");
    }

    public void CheckAutoShowLevelSelectPanel()
    {
        // This request goes first. If the other flag is up as well, it stays up for a later call.
        if (Global.IsPauseClickReturenMainCity)
        {
            Global.IsPauseClickReturenMainCity = false;
            Queue("LevelSelectPanel");
        }
        else if (Global.IsNeedOpenLevelPanel)
        {
            Global.IsNeedOpenLevelPanel = false;
            var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false);
            // A level with a status above LS_Passed2 does not open, and the request is used up all
            // the same.
            if (PlayerRuntimeData.IsVaildLevel(level) && PlayerRuntimeData.GetCityLevelStatus(level) <= (int)ELevelStatus.LS_Passed2)
                UIManager.CheckOpenLevelPanel(level, true);
        }
    }

    public void CheckAutoShowConnectToFaceBookPanel()
    {
        // The && parts belong together: a win, at this one level, by a player whom Global wants
        // reminded. An earlier reminder stays up whatever they give.
        IsNeedRemindLogFb |= HasJustWon && GameModeBase.LevelInfo?.id == FriendsReminderLevel && Global.IsNeedRemindLogFb();
        if (DmFacebookPlayFabManager.IsNewFacebookAccount)
        {
            // With no room nothing is queued and nothing is marked here, so a later call can try
            // again.
            if (MultiPanelCtrl.Instance.HasRoom)
                Queue("ConnectToFaceBookPanel", new UIParam().SetSingParam("ConnectGift", "true"));
        }
        else if (IsNeedRemindLogFb)
        {
            MultiPanelCtrl.Instance.Tell(() =>
            {
                // Taken down inside the callback and not before, so the reminder outlives a visit
                // on which the callback does not run.
                IsNeedRemindLogFb = false;
                var today = Global.GetLocalDay();
                // Last shown on day 100, it stays silent on day 106 and comes on 107. Because of
                // Abs, a clock set back to day 93 also counts as seven days.
                if (Math.Abs(today - Prefs.Int(SignInReminder)) < DaysBetweenReminders)
                    return;
                Prefs.Set(SignInReminder, today);
                Queue("RemindToLogFaceBookPanel");
            });
        }
    }

    public void CheckAutoOpenDailyTaskDialog(bool isForce)
    {
        if (isForce || Global.AutoOpenDailyTaskDialog)
            Queue("DailyTaskDialog");
        // Used up by a forced call too, so the dialog does not come a second time on account of
        // the flag.
        Global.AutoOpenDailyTaskDialog = false;
    }

    public void CheckAutoOpenShowRateUsPanel()
    {
        // Has to run first, as it may record the good moment that the next check asks about.
        CheckRateDialog();
        if (Global.CheckIsCanAutoShowRateUs())
            Queue("RateDialog");
    }

    /// <summary>Good moments to ask for a rating: the first win in a new city, and an event's restaurant that is finished.</summary>
    public void CheckRateDialog()
    {
        if (!HasJustWon || PlayerRuntimeData.LevelInfo is not { } won)
            return;
        var city = PlayerRuntimeData.PlayerSelectedWorld;
        var festival = FestivalActivityData.Instance;
        // Holds while level 1 of a later city has just its first pass, and the city is not the one
        // that GetRateUsCity names.
        if (PlayerRuntimeData.PlayerSelectedLevel == 1 && PlayerRuntimeData.GetCityLevelStatus(1) == (int)ELevelStatus.LS_Passed1
            && city > 1 && PlayerRuntimeData.GetRateUsCity() != city)
        {
            PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.UnlockNewCity, false);
        }
        else if (CheckIsActivityWorld(won.cityId) && festival.GetLevelStateByRestaurantID(won.lvl, won.region) == 2)
        {
            for (var index = 0; index < EventRestaurants; index++)
            {
                // The position becomes the reason: index 2 gives GrnaralMapWin1 + 2. The four
                // reasons must therefore stay consecutive in RateUsType, in the order of the
                // restaurants.
                if (festival.GetActivityRestaurantIdByIndex(index) == won.region)
                    PlayerRuntimeData.SetAutoOpenRateUs(RateUsType.GrnaralMapWin1 + index, false);
            }
        }
    }

    static bool HasJustWon => PlayerRuntimeData.GameResult == PlayerRuntimeData.EGameResult.GameWin;

    internal static void Queue(string panel, UIParam? param = null) => MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(panel, param, null, -1);
}
