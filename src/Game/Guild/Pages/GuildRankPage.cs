/*
 * Shows four rankings in two scroll lists, one for guilds and one for players, each switched
 * between a worldwide and a nearer ranking. Init wires the controls once, Setup resets toggles and
 * positions, and Open and Close start and end listening for the Refresh message. A picked toggle
 * leads to Guild_ListRefresh or Player_ListRefresh, which empties the list and hands a filling
 * method to the data line. The filling method checks that its tab is still on, builds the rows and
 * pins the player's own.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>The best guilds, of the world and of the player's country, and the best players, of the world and among his friends.</summary>
public class GuildRankPage : Component
{
    const string Messages = nameof(GuildRankPage);
    const int CountryUnknown = 200505;
    /// <summary>
    /// The list gains 95 units when the tabs are gone. The heading is taken off for the view port:
    /// 857 - 72 = 785 with tabs, 952 - 72 = 880 without.
    /// </summary>
    const float ListWidth = 1430, ListBelowTabs = 857, ListAlone = 952, Heading = 72;

    // Guilds, from the template
    public Toggle guildTge = null!, guildGlobalTge = null!, guildLocalTge = null!;
    public SceneObject guildPageTra = null!, guildTabsTra = null!, guildListTra = null!;
    public Label guildLocalTxt = null!;
    public SceneObject guildGlobalLoadImg = null!, guildLocalLoadImg = null!, guildModelTra = null!;
    public ScrollList guildPageScr = null!;
    public GuildPinnedRow GuildPinned = null!;
    public GuildRankInfo guildHangItem = null!;
    public Button SearchBtn = null!;

    // Players, from the template
    public Toggle playerTge = null!, playerGlobalTge = null!, playerFriendTge = null!;
    public SceneObject playerTra = null!;
    public SceneObject playerGlobalLoadImg = null!, playerFriendLoadImg = null!, playerModelTra = null!;
    public ScrollList playerPageScr = null!;
    public GuildPinnedRow PlayerPinned = null!;
    public GuildRankRole playerHangItem = null!;
    public GuildLinkButton playerLinkBtn = null!;

    /// <summary>
    /// Where each ranking was last scrolled to, so that switching tabs returns there. At -1 there
    /// is no such place, and Unfold plays its opening animation.
    /// </summary>
    float guildGlobalPageIndex, guildLocalPageIndex, playerGlobalPageIndex, playerFriendPageIndex;
    /// <summary>
    /// A copy of the friends, so that adding the player does not alter the data line's own list.
    /// </summary>
    readonly List<GuildPlayerAttribute> playerFriendData = [];
    bool isInit;
    /// <summary>
    /// Mutes the toggle listeners while Setup switches them.
    /// </summary>
    bool isSettingUp;

    static GuildManager Guild => GuildManager.Instance;

    public void Init()
    {
        // A second run would add all listeners again, and each pick would then sound and fill
        // twice.
        if (isInit)
            return;
        isInit = true;
        guildModelTra.Shown = playerModelTra.Shown = guildHangItem.Object.Shown = playerHangItem.Object.Shown = false;
        // Both guild tabs share this scroll list, so the position is stored for whichever tab is
        // on at that moment.
        guildPageScr.SetValueChangeCallback(position =>
        {
            (guildLocalTge.IsOn ? ref guildLocalPageIndex : ref guildGlobalPageIndex) = position;
            GuildPinned.Follow(position);
        });
        playerPageScr.SetValueChangeCallback(position =>
        {
            (playerFriendTge.IsOn ? ref playerFriendPageIndex : ref playerGlobalPageIndex) = position;
            PlayerPinned.Follow(position);
        });
        // The two outer toggles swap the visible half and then fill it; the four inner ones only
        // refill their own list.
        OnPick(guildTge, VoiceManager.PlayTurnOver, ShowRows);
        OnPick(playerTge, VoiceManager.PlayTurnOver, ShowRows);
        OnPick(guildGlobalTge, VoiceManager.PlayTouch, Guild_ListRefresh);
        OnPick(guildLocalTge, VoiceManager.PlayTouch, Guild_ListRefresh);
        OnPick(playerGlobalTge, VoiceManager.PlayTouch, Player_ListRefresh);
        OnPick(playerFriendTge, VoiceManager.PlayTouch, Player_ListRefresh);
        SearchBtn.Click.Add(GuildJoinPage.Search);
        playerLinkBtn.Linked.Add(OnLinked);
    }

    public void Open() => MessageManager.Instance.RegisterMessage(Messages, "Refresh", Refresh);

    public void Close()
    {
        // Removed under the same name that Open registered. The loading signs are stopped too, as
        // a line may still be waiting when the page closes.
        MessageManager.Instance.RemoveMessage(Messages);
        foreach (var loading in (SceneObject[])[guildGlobalLoadImg, guildLocalLoadImg, playerGlobalLoadImg, playerFriendLoadImg])
            Guild.PanelGeneralAnimation_Load(loading, false);
    }

    /// <summary>Back to the best guilds of the world, and all lists to their tops.</summary>
    public void Setup()
    {
        // Only toggles and positions are reset here; the rows do not change until Refresh is
        // called.
        guildGlobalPageIndex = guildLocalPageIndex = playerGlobalPageIndex = playerFriendPageIndex = -1;
        isSettingUp = true;
        // Out of sight, they do not switch each other off.
        guildTge.IsOn = guildGlobalTge.IsOn = playerGlobalTge.IsOn = true;
        playerTge.IsOn = guildLocalTge.IsOn = playerFriendTge.IsOn = false;
        isSettingUp = false;
    }

    public void Refresh()
    {
        // The country comes first because it sets the size of the view port into which the rows
        // are then filled.
        Guild_ResetCountry();
        ShowRows();
    }

    void OnPick(Toggle toggle, Action<bool> sound, Action show) => toggle.Changed.Add(isOn =>
    {
        // A switch also reports the toggle that goes off; ignoring that one leaves a single fill
        // per pick.
        if (!isOn || isSettingUp)
            return;
        sound(true);
        show();
    });

    void ShowRows()
    {
        (guildPageTra.Shown, playerTra.Shown) = (guildTge.IsOn, !guildTge.IsOn);
        if (guildTge.IsOn)
            Guild_ListRefresh();
        else
            Player_ListRefresh();
    }

    // Without a country, or a guild there, there is only one list, which gets the room of the tabs.
    void Guild_ResetCountry()
    {
        var near = Guild.DataRankLocalGuild;
        // Until the country's guilds have come it is unknown whether there are any, so this method
        // runs again on success.
        if (near.Status == DataLoadingStatus.Loading)
            near.SetSuccessAction(Guild_ResetCountry, "GuildRankPage_Guild_ResetCountry");
        var country = Prefs.Text("Country");
        // The tabs go only when no country is stored or the line has succeeded with zero guilds.
        // While it loads, or after a failure, a stored country keeps them.
        var hasCountry = country != "" && near is not { Status: DataLoadingStatus.Success, RankLocalGuildAttribute.Count: 0 };
        guildTabsTra.Shown = hasCountry;
        var height = hasCountry ? ListBelowTabs : ListAlone;
        guildListTra.Box!.Size = new Vector2(ListWidth, height);
        guildPageScr.SetViewPort(new Vector2(ListWidth, height - Heading));
        // A known code gives the translated name, an unknown one the stored country text, and an
        // empty one the general label.
        guildLocalTxt.Text = Prefs.Text("CountryCode") is not "" and var code ? GuildWords.Country(code) ?? country : GuildWords.Of(CountryUnknown);
    }

    // Guilds

    void Guild_ListRefresh()
    {
        Clear(guildPageScr, GuildPinned, guildGlobalLoadImg, guildLocalLoadImg);
        // The position is read when the filling runs, not when it is requested.
        if (guildLocalTge.IsOn)
            Guild.DataRankLocalGuild.ShowOn(guildLocalLoadImg, "GuildRankPage_Guild_LocalListRefresh", () => FillGuilds(guildLocalTge, Guild.DataRankLocalGuild.RankLocalGuildAttribute, guildLocalPageIndex));
        else
            Guild.DataRankGlobalGuild.ShowOn(guildGlobalLoadImg, "GuildRankPage_Guild_GlobalListRefresh", () => FillGuilds(guildGlobalTge, Guild.DataRankGlobalGuild.RankGlobalGuildAttribute, guildGlobalPageIndex));
    }

    void FillGuilds(Toggle tab, List<GuildInfoAttribute> guilds, float position)
    {
        // The data may arrive after the player has changed tabs or left; without this check it
        // would fill the shared list with the wrong ranking.
        if (!tab.IsOn || !guildPageScr.IsActive)
            return;
        // The player's own guild may have changed since they came.
        Guild.HandleGuildListUpadteSelf(guilds);
        // A row's index is passed on as its place, so sorting has to come before the rows are
        // built and the own guild is looked up.
        Guild.HandleGuildListSort(guilds);
        if (guilds.Count == 0)
            return;
        guildPageScr.Unfold(guildModelTra, guilds.Count, (index, row) => row.Get<GuildRankInfo>()!.Refresh(index, guilds[index]), position);
        var own = Guild.DataGuild.DataGuild is { } held ? guilds.FindIndex(guild => guild.GID == held.GID) : -1;
        if (own >= 0)
            guildHangItem.Refresh(own, guilds[own]);
        // Comes after Unfold because Pin reads the list's current position. A player without a
        // guild in the list gives -1, which keeps the copy hidden.
        GuildPinned.Pin(own);
    }

    // Players

    void Player_ListRefresh()
    {
        Clear(playerPageScr, PlayerPinned, playerGlobalLoadImg, playerFriendLoadImg);
        // Hidden on each refresh, so it cannot linger on the worldwide tab. The friends are
        // requested only if CheckLinked agrees.
        playerLinkBtn.Object.Shown = false;
        if (!playerFriendTge.IsOn)
            Guild.DataRankGlobalPlayer.ShowOn(playerGlobalLoadImg, "GuildRankPage_Player_GlobalListRefresh", () => FillPlayers(playerGlobalTge, Guild.DataRankGlobalPlayer.RankGlobalPlayerAttribute, playerGlobalPageIndex));
        else if (playerLinkBtn.CheckLinked())
            Guild.DataRankFrientPlayer.ShowOn(playerFriendLoadImg, "GuildRankPage_Player_FriendListRefresh", FillFriends);
    }

    // The player is always among them.
    void FillFriends()
    {
        // Emptied first, or each refresh would add the friends once more.
        playerFriendData.Clear();
        playerFriendData.AddRange(Guild.DataRankFrientPlayer.RankFriendPlayerAttribute);
        Guild.HandlePlayerListAddPlayer(playerFriendData);
        FillPlayers(playerFriendTge, playerFriendData, playerFriendPageIndex);
    }

    void FillPlayers(Toggle tab, List<GuildPlayerAttribute> players, float position)
    {
        // An empty list also ends here; Clear has already hidden the pinned row.
        if (!tab.IsOn || !playerPageScr.IsActive || players.Count == 0)
            return;
        playerPageScr.Unfold(playerModelTra, players.Count, (index, row) => row.Get<GuildRankRole>()!.Refresh(index, players[index]), position);
        var own = players.FindIndex(static player => player.UID == Global.FBPFmanager.GetLocalPlayFabID());
        if (own >= 0)
            playerHangItem.Refresh(own, players[own]);
        PlayerPinned.Pin(own);
    }

    void OnLinked()
    {
        // Both rankings are requested again before the page is redrawn.
        Guild.ServerGetRankGlobalPlayer();
        Guild.ServerGetRankFriendPlayer();
        Refresh();
    }

    static void Clear(ScrollList rows, GuildPinnedRow pinned, SceneObject global, SceneObject near)
    {
        // Unpinned first: at -1 the pinned copy stays hidden whatever positions the list reports
        // while it is reset.
        pinned.Clear();
        rows.StopMovement();
        rows.ResetChildren();
        Guild.PanelGeneralAnimation_Load(global, false);
        Guild.PanelGeneralAnimation_Load(near, false);
    }
}
