namespace Tobrellan.Game;

// Prizes that float over the map, and notices that other code asks for.
public partial class MainSceneManager
{
    public List<SceneObject> LiveAdPopsGoList = [];

    [Pending] public void InstantiateAdPop() { }
    [Pending] public void InstantiateAdPop(int num) { }
    [Pending] public int GetAdsRefreshTime() => 3600;
    [Pending] public void RemoveLiveAdPopsGoList(ThePop pop) { }

    [Pending] public void CheckAutoShowBurgerIntroduceDialog() { }
    [Pending] public void CheckAutoShowFlipCardPanel() { }
    [Pending] public void CheckAutoOpenLuckyWheel() { }
    [Pending] public void CheckAutoOpenActivityGuildTournamentNotify() { }
    [Pending] public void CheckAutoOpenDoubleDiamondIntroducePanel() { }
}
