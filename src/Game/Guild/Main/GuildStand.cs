namespace Tobrellan.Game.GuildSystem;

/// <summary>A player in a guild, for pictures and tests, and what developers can do to him there.</summary>
public static class GuildStand
{
    const int Logo = 7 + (11 << 10) + (5 << 15) + (1 << 20);   // a yellow anchor on red, with a golden rim

    static GuildManager Guild => GuildManager.Instance;

    /// <summary>He joined an open guild yesterday.</summary>
    public static void Join(Headless run)
    {
        BeginWithName(run);
        Guild.GetJoinInfoList();
        run.Until(() => Guild.JoinInfoListLoadStatus == GuildInfoLoadStatus.Finish, 10, "guilds to join");
        var open = Guild.GetDataJoinInfoList()!.Find(static guild => guild.LimitType == $"{GuildInfoLimitType.Open}")!;
        Guild.JoinGuild(open.GID, null, null);
        Settle(run, TimeSpan.FromHours(20));
    }

    /// <summary>He founded a guild some days ago, and others have found it.</summary>
    public static void Found(Headless run)
    {
        BeginWithName(run);
        Guild.CreatGuild(new() { logoID = Logo, type = $"{GuildInfoLimitType.Open}", name = "Salty Spoons", description = "We cook with a pinch of salt." }, null, null);
        Settle(run, TimeSpan.FromDays(2));
    }

    static void BeginWithName(Headless run)
    {
        PlayerRuntimeData.PlayerLocalName("Mia", true);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        run.Seconds(1);
    }

    static void Settle(Headless run, TimeSpan time)
    {
        run.Until(static () => Guild.DataGuild.DataGuild is not null, 10, "the guild");
        run.Travel(time);
        run.Seconds(1);
        PlayerStand.HearTheNews();
    }

    // For the developer panel

    [DebugCommand("Guild: be put out of it")]
    public static void BePutOut()
    {
        if (Guild.DataGuild.DataGuild is null)
            return;
        TobrellanApi.ServerApi.LeaveTeam(new() { userId = Global.FBPFmanager.GetLocalPlayFabID() }, null, null);
    }

    [DebugCommand("Guild: break the chat link")]
    public static void BreakLink() => GuildWebSocketHandle.Instance.Live()?.Break();

    [DebugCommand("Guild: join number (every tenth is full)")]
    public static void JoinNumber(int id) => Guild.JoinGuild(id, null, static code =>
        MessageManager.Instance.DispatchMessage(CommonDefine.Common.GuildMainPanel, "Tips", 1, LanguageManager.Instance.GetText(Guild.GetErrorLanguageKey(code))));

    [DebugCommand("Guild: log the chat link")]
    public static bool LogsLink
    {
        get => Guild.DataMain.LogSwitch;
        set => Guild.DataMain.LogSwitch = value;
    }
}
