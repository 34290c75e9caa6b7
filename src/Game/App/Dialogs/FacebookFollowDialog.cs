/*
 * Passes a refusal to FollowFB as a cancel. Confirming saves the player's data, closes the panel
 * and then opens the page, unless OpenCommNetErrorDialog returns true.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Offers the game's page in the social network.</summary>
public class FacebookFollowDialog : TopPanel
{
    public Button EnterBtn = null!;

    public override void Init()
    {
        base.Init();
        CloseBtn!.Click.Add(onClose);
        EnterBtn.Click.Add(onConfirm);
    }

    public void onClose() => PlayerRuntimeData.FollowFB(isCancel: true);

    public void onConfirm()
    {
        PlayerRuntimeData.Save();
        Close();
        if (!Common.OpenCommNetErrorDialog())
            Common.OpenWebInGame(Common.EWebType.EWT_Facebook, null);
    }
}
