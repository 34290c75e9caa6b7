namespace Tobrellan.Game;

[Pending]
public partial class ActivityPanelNew : WinBase
{
    /// <summary>It stands on the map for good, and the map can still be dragged.</summary>
    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);
    }

    public void RefreshInfo() { }

    // Single buttons
    public void ShowLocalActivityBtn(int actID, bool isShow) { }
    public void ShowTopRankBtn(ActivityEventType type, bool isShow) { }
    public void CheckRewardBtn() { }
    public void CheckPanelAdsBtn() { }
    public void CheckLastCityGoldExchangeBtn(bool isForceClose) { }
    public void CheckInviteFriendsBtn() { }
    public void OnClickInviteFriendsButton() { }

    // Scrolling to an entry
    public void MoveExplorerChangeGoldPostion() { }
    public void MoveResChallengePostion() { }
    public void MoveExplorerChestBtnPostion() { }
    public void GuildTournamentPostion() { }

    // The buttons themselves
    public SceneObject? GetActivityMapObj() => null;
    public SceneObject? GetRainbowRushObj() => null;
    public SceneObject? GetFlipCardObj() => null;
    public SceneObject? GetBattlePassObj() => null;
    public SceneObject? GetDuvedeDevivObj() => null;
    public SceneObject? GetExplorerObj() => null;
    public SceneObject? GetRestaurantChallengeBtnObj() => null;
    public SceneObject? GetChristmasSignObj() => null;
    public SceneObject? GetAnniversaryObj() => null;
    public SceneObject? GetGreenHouseObj() => null;
    public SceneObject? GetStockExchangeObj() => null;
    public SceneObject? GetPuzzleActivityObj() => null;
}
