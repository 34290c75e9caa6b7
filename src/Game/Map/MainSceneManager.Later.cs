/*
 * Takes calls from the map scene for friends' pictures, advertisements, rewards and panels that
 * open by themselves. StartCheckOpenPanel is the one that changes state, by raising a flag kept in
 * another part of the class. The methods marked Pending have empty bodies, or in GetAdsRefreshTime
 * a fixed answer, so calling them leaves the scene as it is.
 */
namespace Tobrellan.Game;

// Arrivals, celebrations, friends and advertisements on the map.
public partial class MainSceneManager
{
    /// <summary>
    /// Raises the flag and returns at once: no panel opens within this call, and a second call
    /// changes nothing.
    /// </summary>
    public void StartCheckOpenPanel() => CanStartLoginedHandle = true;
    [Pending] public void OpenLastGoldsExchangeActivity() { }
    [Pending] public void PlayOpenPanelAnim(SceneObject obj) { }
    [Pending] public void RefreshHasAni() { }
    [Pending] public void onTopEventReward(int rank) { }

    [Pending] public void CheckCreatFriendPic(bool CheckLevelBtn) { }
    [Pending] public void GetPlayfabFriendForLevelBtn() { }
    [Pending] public void CreatFriendPicPropOnLevelBtnPos(int levelId, SceneObject levelBtn) { }
    [Pending] public void CreatFriendPicPropInLevelBtn(int levelId, LevelBtn levelBtn) { }
    [Pending] public void ReFreshFriendPicWithLevelBtn() { }
    [Pending] public void HideAllFriendPicWithLevelBtn() { }

    [Pending] public void InstantiateAdPop() { }
    [Pending] public void InstantiateAdPop(int num) { }
    [Pending] public int GetAdsRefreshTime() => 3600;
    [Pending] public void RemoveLiveAdPopsGoList(ThePop pop) { }

    [Pending] public void CheckAutoShowDailyRewardPanel(int debugForceDay = -1) { }
    [Pending] public void CheckAutoShowBurgerIntroduceDialog() { }
    [Pending] public void CheckAutoShowFlipCardPanel() { }
    [Pending] public void CheckAutoOpenLuckyWheel() { }
    [Pending] public void CheckAutoOpenActivityGuildTournamentNotify() { }
    [Pending] public void CheckAutoOpenDoubleDiamondIntroducePanel() { }
    [Pending] public void CheckRateDialog() { }
}
