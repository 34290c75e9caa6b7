using static Tobrellan.Game.ELeaderBoardWindowType;
using Action = System.Action;

namespace Tobrellan.Game;

// Who has no row on the world's board is told why.
public partial class LeaderBoardDialog
{
    const int NameText = 205477, StarsText = 205478;
    const float PencilRoom = 170;

    // From the template
    public Button AbsenceHint = null!;
    public Label AbsenceTxt = null!;
    public SceneObject AbsencePencil = null!;

    void ExplainAbsence()
    {
        var isNameless = PlayerRuntimeData.CheckIsDefaultName();
        var missing = DmPlayerStatisticsList.Count == 0 ? 0 : DmPlayerStatisticsList[^1].StarScore - PlayerRuntimeData.PlayerGetTotalStars() + 1;
        AbsenceHint.Object.Shown = !isHaveMySelf && DmPlayerStatisticsList.Count > 0 && (isNameless || missing > 0);
        AbsenceHint.Usable = AbsencePencil.Shown = isNameless;
        AbsenceTxt.Object.Box!.Right = isNameless ? PencilRoom : AbsenceTxt.Object.Box.Left;
        AbsenceTxt.Text = isNameless ? Words.Of(NameText) : Words.Of(StarsText, missing);
    }

    void AskName()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(CommonDefine.Common.ModifyNameDialog, new UIParam().SetSingParam("CloseCallBack", (Action)TellStars));
    }

    // The server ranks by what it was told, and so far it has heard nothing of this player.
    void TellStars()
    {
        ExplainAbsence();
        Global.FBPFmanager.UpdatePlayerStatistics_TotalStars(() => Global.FBPFmanager.GetGlobalLeaderboardListFromPlayFab(false, ShowAnew, null));
    }

    void ShowAnew()
    {
        if (this.Live() is null || CurWindowType != ELBWT_Global)
            return;
        CurWindowType = ELBWT_None;
        InitRankItem(ELBWT_Global);
    }
}
