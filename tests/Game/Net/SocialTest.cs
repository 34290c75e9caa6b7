/*
 * Shared steps for the tests of friends, invitations and sign-in. A test arrives first, alone or
 * among friends, then opens panels and moves time; the helpers run the game a little so that
 * answers and animations can finish.
 */
using Tobrellan.Game;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Game.Net;

/// <summary>A player on the map, with the local services behind him.</summary>
public abstract class SocialTest : MapTest
{
    protected static DmFacebookPlayFabManager Social => Global.FBPFmanager;

    protected void Press(string panel, string button) => SignInStand.Press(Run, panel, button);

    protected void Arrive(int reached = 8) => PlayerStand.EnterMap(Run, "en", reached);

    protected void ArriveAmongFriends(int reached = 8)
    {
        Arrive(reached);
        SignInStand.MeetFriends(Run);
        Run.Seconds(1);
    }

    protected T Open<T>(string panel, string? tab = null) where T : WinBase
    {
        // Without a tab the "toggle" parameter is passed as null. A panel of another type fails at
        // the cast.
        var opened = (T)UIManager.OpenPanel(panel, new UIParam().SetSingParam("toggle", tab))!;
        Run.Seconds(1);
        return opened;
    }

    protected void Close(WinBase panel)
    {
        panel.Close();
        Run.Seconds(1);
    }

    protected void TravelAndAsk(TimeSpan span)
    {
        // Time moves first, so that the news and the server's answer belong to the new moment.
        Run.Travel(span);
        PlayerStand.HearTheNews();
        Social.AskPlayFabServerForSth(false);
        Run.Seconds(0.5);
    }
}
