namespace Tobrellan.Game;

[Pending]
public partial class MainSceneManager : Component
{
    public static MainSceneManager? Instance;
    public void StopAllGroundSound() { }
    public static MainSceneManager? instance => Instance;

    // Camera and levels
    public bool CheckFirstRestauantUnlocked() => false;
    public void MoveToSecondRestauant(float duration) { }
    public bool CheckMoveToKeyLevel(float duration, bool autoOpenPanel) => false;
    public int GetContainsGoalLevel(ConfigureTable.GoalType goal) => -1;
    public int GetContainsKeyLevel() => -1;
    public int GetContainsTicketLevel() => -1;
    public int GetContainsStarLevel(int star) => -1;
    public void CongratulateRestCompletHandle() { }
    public void CheckShipMoveAndBeginGuide() { }
    public void PlayCityPassedAnimation() { }
    public void PlayOpenPanelAnim(SceneObject obj) { }
    public void RefreshHasAni() { }

    // Panels that open by themselves
    public void CheckAutoShowDailyRewardPanel(int debugForceDay = -1) { }
    public void CheckAutoInstallRestaurantSlotPanel() { }
    public void CheckAutoShowUpgradePanel() { }
}
