using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game;

// What the guide may want to show on arrival.
public partial class MainSceneManager
{
    const int TournamentLesson = 2477;
    const int PiggyBankLesson = 4931, GrowthLesson = 4932, MixPackLesson = 4933;
    const int FirstPurchaseLesson = 4934, DoubleDiamondLesson = 4935, MerchantLesson = 4936, RemoveAdsLesson = 4937, DecorationLesson = 4938;
    const int FortuneWheelLesson = 4939, LuckyWheelLesson = 4942;
    const int FirstNewPassSeason = 41;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;

    // A player whose first day has not been rewarded has enough to look at.
    static bool IsTooEarlyForLessons =>
        Global.Instance.Live()?.AfterCompareTimeStamp_NeedReplace == true || PlayerRuntimeData.PlayerLastLoginReward() == DateText.Unset || ShipIsMoving;

    /// <summary>False when the player has no mind for more on this visit.</summary>
    bool CheckGuide()
    {
        Guide.CheckForceBind();
        if (!ShipIsMoving)
            Guide.CheckBeginYachtTutorial();
        if (BeginnerGuideManager.IsTutorialOpening)
            return true;
        Guide.CheckTutorial(TriggerType.TicketCount);
        Guide.CheckTutorial(TriggerType.LevelUsable);
        Guide.CheckTutorial(TriggerType.FindKey);
        Guide.CheckTutorial(TriggerType.KeyFlyLandmark, null, buildings.ElementAtOrDefault(1)?.BuildingTip);
        CheckTournamentGuide();
        if (IsTooEarlyForLessons)
            return false;
        ActivityEnterBtnBeginner();
        RainbowRushBeginner();
        EnterButtonBeginner();
        CheckAdsBubbleTutorial();
        return true;
    }

    static void CheckTournamentGuide()
    {
        var tournament = GuildTournamentManager.Instance;
        if (tournament.ActivityStatus != ActivityStatus.Active)
            return;
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(TournamentLesson))
            Guide.CheckTutorial(TriggerType.EnterPanel, 28);
        else if (PlayerRuntimeData.GetGuildTournamentActivityTutorialStatus() == 0 && LessonOf(tournament.ActivityAim) is { } lesson)
            Guide.CheckTutorial(TriggerType.EnterPanel, lesson, null, static () => PlayerRuntimeData.SetGuildTournamentActivityTutorialStatus(1));

        static int? LessonOf(ActivityAim aim) => aim switch { ActivityAim.Victory => 2563, ActivityAim.Plate => 2565, ActivityAim.Customer => 2567, _ => null };
    }

    public void ActivityEnterBtnBeginner()
    {
        if (FestivalActivityData.Instance.GetActivityEnterBtnTutorialId() is not -1 and var lesson)
            GuideTo(mActivityDialog.Live()?.GetActivityMapObj(), lesson);
    }

    public void RainbowRushBeginner()
    {
        if (RainbowRushActivity.Instance.GetActivityStatus() is EventActivityStatus.isWaitRegister or EventActivityStatus.IsAcitve)
            GuideTo(mActivityDialog.Live()?.GetRainbowRushObj(), 2863);
    }

    public void EnterButtonBeginner()
    {
        if (mActivityDialog.Live() is not { } hub)
            return;
        GuideTo(hub.GetFlipCardObj(), 0, TriggerType.FlipCard);
        GuideTo(hub.GetBattlePassObj(), BattlePassActivity.Instance.localEventId < FirstNewPassSeason ? 4 : 4380);
        foreach (var entry in HubEntries.WithLesson)
            GuideTo(hub.Check(entry.Button), entry.Lesson);
        GuideTo(hub.ButtonOf(HubEntries.PiggyBank), PiggyBankLesson);
        GuideTo(hub.ButtonOf(HubEntries.Growth), GrowthLesson);
        GuideTo(hub.ButtonOf(HubEntries.MixGift), MixPackLesson);
        GuideTo(hub.ButtonOf(HubEntries.YachtDecoShop), DecorationLesson);
        GuideTo(hub.ButtonOf(HubEntries.DoubleDiamonds), DoubleDiamondLesson);
        GuideTo(hub.ButtonOf(HubEntries.MysteryShop), MerchantLesson);
        GuideTo(hub.ButtonOf(HubEntries.FirstCharge), FirstPurchaseLesson);
        GuideTo(hub.ButtonOf(HubEntries.RemoveAds), RemoveAdsLesson);
        GuideTo(hub.ButtonOf(HubEntries.FortuneWheel), FortuneWheelLesson);
        GuideTo(hub.ButtonOf(HubEntries.LuckyWheel), LuckyWheelLesson);
    }

    public void CheckAdsBubbleTutorial()
    {
        if (IsTooEarlyForLessons)
            return;
        GuideTo(adsBubbleCtr.Live()?.GetAdsBubbleObj()?.Child("Button"), 1, TriggerType.WitchAds);
        GuideTo(LiveAdPopsGoList.FirstOrDefault(), 2, TriggerType.WitchAds);
        if (BeginnerGuideManager.IsTutorialOpening)
            Global.IsNeedOpenLevelPanel = false;
    }

    public void CheckBuildingUnlockTutorial()
    {
        var keys = PlayerRuntimeData.PlayerKeys();
        foreach (var building in buildings)
        {
            if (building.buildingType == CityBuilding.BuildingType.BT_Building && building.unlockLevel == keys)
                Guide.CheckTutorial(TriggerType.CanUnlockBuilding, 1, building.Object);
        }
    }

    internal static void GuideTo(SceneObject? button, int lesson, TriggerType trigger = TriggerType.MainSceneActivity)
    {
        if (button.Live() is { ShownInTree: true })
            Guide.CheckTutorial(trigger, lesson, button);
    }
}
