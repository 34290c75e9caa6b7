using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The way into a ranked event: a network, a name that others see, a place in a group, and a heart for whoever joins.</summary>
static class ContestSignUp
{
    const int Heart = (int)EProp.EP_PropHeart;
    const int Gift = (int)EProp.EP_PropHeart15;

    public static bool IsOnline => CheckNetwork.Check() && !string.IsNullOrEmpty(DmFacebookPlayFabManager.SessionTicket);

    /// <summary>False for who has to choose a name first. The panel comes back when he has.</summary>
    public static bool HasName(string panel)
    {
        if (PlayerRuntimeData.CheckIsDefaultName())
        {
            UIManager.OpenPanel("ModifyNameDialog", new UIParam().SetSingParam("CloseCallBack", (Action)(() => UIManager.OpenPanel(panel))));
            return false;
        }
        Global.FBPFmanager.UpdatePlayFabDisplayName(PlayerRuntimeData.PlayerLocalName());
        return true;
    }

    /// <summary>Everybody who joins gets it at once.</summary>
    public static void GiveHeart() => PropManager.AddProp(Gift, 1, true);

    /// <summary>Shows it: a heart flies to the top bar.</summary>
    public static void FlyHeart(SceneObject? bubble, Action landed)
    {
        if (bubble.Live() is not { } from)
        {
            landed();
            return;
        }
        AnimationHelp.ShowBoughtHeartFlyToHud(from, Heart, 1, () =>
        {
            if (from.Live() is not null)
                from.Shown = false;
            landed();
        });
    }
}
