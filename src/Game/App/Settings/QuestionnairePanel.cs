/*
 * Offers a web questionnaire and remembers that it was offered. Both buttons go through Close,
 * which saves the flag, so declining counts as much as accepting.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Invites the player to a questionnaire, once.</summary>
public class QuestionnairePanel : TopPanel
{
    public Button backBtn = null!, okBtn = null!;

    public override void Init()
    {
        base.Init();
        backBtn.Click.Add(Close);
        okBtn.Click.Add(OnOKBtnClick);
    }

    public void OnOKBtnClick()
    {
        Close();
        Common.OpenWebInGame(Common.EWebType.EWT_Questionnaire, null);
    }

    public override void Close()
    {
        base.Close();
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstQuestionnaire, 1, 0);
        PlayerRuntimeData.Save();
    }
}
