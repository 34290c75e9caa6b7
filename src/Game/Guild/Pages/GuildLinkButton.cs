using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Who has not linked a social account finds this button where his friends would be listed.</summary>
public class GuildLinkButton : Component
{
    // From the template
    public SceneObject FacebookLoginReward_Short = null!, rewardinfo = null!;

    /// <summary>The account is linked, and still the same one.</summary>
    public Signal Linked { get; } = new();

    static string? OwnId => Global.FBPFmanager.GetLocalPlayFabID();

    public override void OnCreate() => Get<Button>()!.Click.Add(Link);

    /// <summary>True when there is nothing to ask for.</summary>
    public bool CheckLinked()
    {
        var isLinked = UserLogin.Instance.IsFacebookAvailable;
        Object.Shown = !isLinked;
        FacebookLoginReward_Short.Shown = rewardinfo.Shown = !isLinked && Common.IsNeedShowFirstLoginReward();
        if (FacebookLoginReward_Short.Shown)
            FacebookLoginReward_Short.Get<ClipPlayer>()!.Play("FacebookLoginReward");
        return isLinked;
    }

    void Link()
    {
        VoiceManager.PlayTouch(true);
        if (!Common.OpenCommNetErrorDialog())
            UserLogin.Instance.Run(SignIn());
    }

    IEnumerator<Wait> SignIn()
    {
        var before = OwnId;
        yield return UserLogin.Through(UserLogin.Instance.LoginFacebookCoroutine(null));
        if (this.Live() is null || !UserLogin.Instance.IsFacebookLoggedIn)
            yield break;
        if (OwnId != before)
            FetchOtherGuild();
        else
            Linked.Raise();
    }

    // The social account belongs to another player of ours, who may be in another guild.
    static void FetchOtherGuild()
    {
        const string key = "GuildLinkButton_FetchOtherGuild";
        UIManager.OpenPanel(Common.BusyPanel);
        GuildManager.Instance.ServerMainDataAcquisition(false,
        [
            new() { Type = DataLoadingParameterType.Success, Key = key, Callback = () => End(true) },
            new() { Type = DataLoadingParameterType.Failure, Key = key, Callback = () => End(false) },
        ]);

        static void End(bool success)
        {
            UIManager.ClosePanel(Common.BusyPanel);
            UIManager.ClosePanel(Common.GuildInvitePanel);
            if (success)
            {
                MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Setup");
                return;
            }
            UIManager.ClosePanel(Common.GuildMainPanel);
            UIManager.OpenPanel("NetOffLineDialog");
        }
    }
}
