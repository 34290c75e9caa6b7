/*
 * Decides which lessons the guide may begin when the player arrives, and leads it to the buttons
 * they are about. CheckGuide asks for them in a fixed order, and its answer tells the caller
 * whether more may be offered on this visit. Lessons about buttons all pass through GuideTo, which
 * leaves the guide alone unless the button is live and shown. Teach gets there from a hub entry,
 * CheckAdsBubbleTutorial from the ads on the map.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Game;

// What the guide may want to show on arrival.
public partial class MainSceneManager
{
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
        // A lesson that is already open skips the other checks but still counts as a yes.
        if (BeginnerGuideManager.IsTutorialOpening)
            return true;
        Guide.CheckTutorial(TriggerType.TicketCount);
        Guide.CheckTutorial(TriggerType.LevelUsable);
        Guide.CheckTutorial(TriggerType.FindKey);
        // The tip belongs to the second building; with fewer than two the guide gets null.
        Guide.CheckTutorial(TriggerType.KeyFlyLandmark, null, buildings.ElementAtOrDefault(1)?.BuildingTip);
        GuildTournamentEnter.Teach();
        if (IsTooEarlyForLessons)
            return false;
        EnterButtonBeginner();
        CheckAdsBubbleTutorial();
        return true;
    }

    public void ActivityEnterBtnBeginner() => Teach(HubEntries.Of(HubEntries.FestivalMap));

    public void RainbowRushBeginner() => Teach(HubEntries.Of(HubEntries.RainbowRush));

    public void EnterButtonBeginner() => Array.ForEach(HubEntries.WithLesson, Teach);

    public void CheckAdsBubbleTutorial()
    {
        // Checked here again because this method is public and can be called without CheckGuide.
        if (IsTooEarlyForLessons)
            return;
        GuideTo(adsBubbleCtr.Live()?.GetAdsBubbleObj()?.Child("Button"), 1, TriggerType.WitchAds);
        GuideTo(LiveAdPopsGoList.FirstOrDefault(), 2, TriggerType.WitchAds);
        // CheckAutoShowLevelSelectPanel reads this flag, so clearing it keeps a level's panel from
        // opening over the lesson.
        if (BeginnerGuideManager.IsTutorialOpening)
            Global.IsNeedOpenLevelPanel = false;
    }

    public void CheckBuildingUnlockTutorial()
    {
        var keys = PlayerRuntimeData.PlayerKeys();
        foreach (var building in buildings)
        {
            // Needs exactly as many keys: a building that opens at 20 is taught at 20 keys, no
            // longer at 21.
            if (building.buildingType == CityBuilding.BuildingType.BT_Building && building.unlockLevel == keys)
                Guide.CheckTutorial(TriggerType.CanUnlockBuilding, 1, building.Object);
        }
    }

    void Teach(HubEntry entry)
    {
        // Without a lesson, or when Number() gives null, the entry has nothing to teach now.
        if (entry.Lesson is { } lesson && lesson.Number() is { } number)
            GuideTo(mActivityDialog.Live()?.Check(entry.Button), number, lesson.Trigger);
    }

    internal static void GuideTo(SceneObject? button, int lesson, TriggerType trigger = TriggerType.MainSceneActivity)
    {
        if (button.Live() is { ShownInTree: true })
            Guide.CheckTutorial(trigger, lesson, button);
    }
}
