/*
 * Sets up the shared festival map for this land and adds an offer after a lost game, which the
 * base asks for between the pass and the next level.
 */
namespace Tobrellan.Game;

public class EasterSceneManager : FestivalMapSceneManager
{
    public static bool vipAutoShowed;

    public static new EasterSceneManager? instance => ActivitySceneManager.instance as EasterSceneManager;

    protected override ref bool VipShown => ref vipAutoShowed;
    protected override string MoveLock => "EasterMoveLevel";
    protected override int[] StepsThatGoOn => [2610, 2611];

    protected override void OfferAfterLoss() => CheckAutoOpenBattlePassDoubleWinPanel();

    public void CheckAutoOpenBattlePassDoubleWinPanel()
    {
        // Needs both a lost game and a win-double state, which InitLevelBtns has
        // BattlePassActivity check after a loss.
        if (PlayerRuntimeData.GameResult != PlayerRuntimeData.EGameResult.GameFailed || !PlayerRuntimeData.CheckWinDoubleState())
            return;
        MultiPanelCtrl.Instance.OpenWhenFree(BattlePassActivity.Instance.GetBattlePassWinDoublePanelName(), new UIParam().SetSingParam("autoOpen", true));
    }
}
