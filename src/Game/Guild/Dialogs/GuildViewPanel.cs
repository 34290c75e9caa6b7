/*
 * Shows one guild, first from the data at hand and then from the fresh copy that Fetch asks for.
 * The messages "Setup_Auto" and "Setup_Look" are the ways in. Both call Show, which stores
 * dataInfo, before Fetch, whose answer counts only while dataInfo still has the same GID.
 * Setup_Auto also swaps dataInfo for the fresh copy and sets up the buttons; Setup_Look leaves
 * them hidden.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>All about one guild. What the player can do with it follows from what he is in it.</summary>
public partial class GuildViewPanel : GuildDialog
{
    /// <summary>
    /// Buttons below the list cost it 120 of its height: 550 without them, 430 with them.
    /// </summary>
    const float ListWidth = 1300, ListAboveButtons = 430, ListAlone = 550;

    // From the template
    public Label infoIDTxt = null!, infoNameTxt = null!, infoMemberTxt = null!, infoDescribeTxt = null!;
    public GuildLogoItem infoLogoItem = null!;
    public GuildLeagueBadge League = null!;
    public GuildViewFacts briefTra = null!, detailTra = null!;
    public SceneObject detailLoadTra = null!, detailMembersModel = null!;
    public ScrollList detailMembersScr = null!;

    GuildInfoAttribute? dataInfo;

    static GuildPlayerStatus Status => Guild.DataGuild.PlayerStatus;

    /// <summary>
    /// A player without a guild has null on the left, which equals no GID, so the result is false.
    /// </summary>
    bool IsOwn => dataInfo is not null && Guild.DataGuild.DataGuild?.GID == dataInfo.GID;

    public override void Init()
    {
        base.Init();
        detailMembersModel.Shown = false;
        infoNameTxt.Plain = true;
        InitButtons();
    }

    protected override void Listen()
    {
        On<GuildInfoAttribute>("Setup_Auto", Setup_Auto);
        On<GuildInfoAttribute>("Setup_Look", Setup_Look);
    }

    /// <summary>With all that the player can do.</summary>
    public void Setup_Auto(GuildInfoAttribute info)
    {
        // One's own guild gets the brief view, without the loading sign and the member list; other
        // guilds get the detailed one.
        Show(info, isBrief: Guild.DataGuild.DataGuild?.GID == info.GID);
        // At one's own guild the buttons come at once from the data at hand. At another guild they
        // wait for the fresh data in the callback below.
        if (IsOwn)
            ButtonSetup();
        Datail_ContentAuto(Status is GuildPlayerStatus.None or GuildPlayerStatus.Free ? ListAboveButtons : ListAlone);
        Fetch(info.GID, (fresh, members) =>
        {
            if (fresh is null)
                return;
            // Has to be replaced before ButtonSetup, which reads room, stars and limit from
            // dataInfo.
            dataInfo = fresh;
            ShowInfo(fresh);
            if (!IsOwn)
                ShowMembers(fresh, members);
            ButtonSetup();
        });
    }

    /// <summary>To look at only.</summary>
    public void Setup_Look(GuildInfoAttribute info)
    {
        Show(info, isBrief: false);
        Datail_ContentAuto(ListAlone);
        // Here dataInfo remains the object that was passed in; the fresh copy is only drawn.
        Fetch(info.GID, (fresh, members) =>
        {
            if (fresh is null)
                return;
            ShowInfo(fresh);
            ShowMembers(fresh, members);
        });
    }

    void Show(GuildInfoAttribute info, bool isBrief)
    {
        // Set before any request, since Fetch compares its answer with this GID.
        dataInfo = info;
        Banner!.Hide();
        HideButtons();
        (briefTra.Object.Shown, detailTra.Object.Shown) = (isBrief, !isBrief);
        detailMembersScr.StopMovement();
        detailMembersScr.ResetChildren();
        Guild.PanelGeneralAnimation_Load(detailLoadTra, !isBrief);
        ShowInfo(info);
    }

    void ShowInfo(GuildInfoAttribute info)
    {
        infoIDTxt.Text = $"ID:{info.GID}";
        infoNameTxt.Text = GuildWords.Decent(info.Name);
        infoMemberTxt.Text = $"{info.SizeCurrent}/{info.SizeMax}";
        infoDescribeTxt.Text = GuildWords.Decent(info.Description);
        infoLogoItem.Refresh(info.Logo);
        League.Show(info.LeagueLevel);
        briefTra.Show(info);
        detailTra.Show(info);
    }

    // Whoever looks at another guild by then does not want the answer any more.
    void Fetch(int guild, Action<GuildInfoAttribute?, List<GuildPlayerAttribute>?> done)
    {
        Guild.ViewGuild(guild, (info, members) =>
        {
            if (IsStillWanted())
                done(info, members);
        }, code =>
        {
            if (IsStillWanted())
                Banner!.Show(GuildBanner.Refusal, GuildWords.Refusal(code));
        });

        bool IsStillWanted()
        {
            // If guild 7 is asked for and guild 9 is opened before the answer comes, dataInfo.GID
            // is 9 and the answer for 7 is dropped. The loading sign is left alone then, because
            // it now stands for guild 9.
            if (Object == null || dataInfo?.GID != guild)
                return false;
            Guild.PanelGeneralAnimation_Load(detailLoadTra, false);
            return true;
        }
    }

    void ShowMembers(GuildInfoAttribute info, List<GuildPlayerAttribute>? members)
    {
        if (members is not { Count: > 0 } || !Object.ShownInTree)
            return;
        // The place in this array becomes the rank that the row shows. The sort is stable, so
        // equal stars keep the order of the answer: members with 5, 9 and 9 stars get the indices
        // 2, 0 and 1.
        GuildPlayerAttribute[] ranked = [.. members.OrderByDescending(static member => member.Stars)];
        detailMembersScr.Unfold(detailMembersModel, ranked.Length, (index, row) => row.Get<GuildViewRole>()!.Setup(index, ranked[index], info.LeaderID));
    }

    void Datail_ContentAuto(float height)
    {
        // The box and the view port have to get the same size, or the visible area would not match
        // the list.
        var box = detailMembersScr.Object.Box!;
        box.Size = new Vector2(ListWidth, height);
        detailMembersScr.SetViewPort(box.Size);
    }
}
