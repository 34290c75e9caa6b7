namespace Tobrellan.Game;

// The season pass opens by itself: announced, with a gift that waits, or with double points after a defeat.
public partial class MainSceneManager
{
    static bool HasLost => PlayerRuntimeData.GameResult == PlayerRuntimeData.EGameResult.GameFailed;

    public void CheckAutoShowBattlePassNoticeDialog()
    {
        if (BattlePassActivity.Instance.CheckNeedShowNotice())
            Queue("BattlePassNoticeDialog");
    }

    public void CheckAutoShowBattlePassDialog()
    {
        if (!HasLost && BattlePassActivity.Instance.CheckIsHaveRewardWait2Get())
            Queue(BattlePassActivity.Instance.GetBattlePassDialogName());
    }

    public void CheckAutoOpenBattlePassDoubleWinPanel()
    {
        if (HasLost && PlayerRuntimeData.CheckWinDoubleState())
            Queue(BattlePassActivity.Instance.GetBattlePassWinDoublePanelName(), new UIParam().SetSingParam("autoOpen", true));
    }
}
