/*
 * Lists guilds that the player may join, from the list that GuildManager loads and keeps. Setup
 * starts afresh, while Inspect redraws only if the manager's load status is no longer the one that
 * the page has shown. ListRefresh chooses by that status: it waits for a running load, fills the
 * rows from a finished one, or tells of a failure. The change button asks for other guilds and
 * then goes through Setup again.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>Guilds that a player without one may join.</summary>
public class GuildJoinPage : Component
{
    const string Messages = nameof(GuildJoinPage);

    // From the template
    public ScrollList listPageScr = null!;
    public SceneObject listModelItem = null!, listLoadImg = null!;
    public Button SearchBtn = null!, ChangeBtn = null!;

    GuildInfoLoadStatus listLoadStatus;   // as far as the page has shown it
    bool isInit;

    static GuildManager Guild => GuildManager.Instance;

    public void Init()
    {
        if (isInit)
            return;
        isInit = true;
        // It serves only as the pattern that Unfold gets for the rows.
        listModelItem.Shown = false;
        SearchBtn.Click.Add(Search);
        ChangeBtn.Click.Add(Button_ChangeButtonListener);
    }

    public void Open() => MessageRegister();
    public void Close() => MessageRemove();

    public void MessageRegister()
    {
        MessageManager.Instance.RegisterMessage(Messages, "Setup", Setup);
        MessageManager.Instance.RegisterMessage(Messages, "Inspect", ListInspect);
    }

    public void MessageRemove() => MessageManager.Instance.RemoveMessage(Messages);

    public void Setup()
    {
        ListReset();
        ListRefresh();
    }

    public void ListSetup() => ListRefresh();

    public void ListReset()
    {
        // The loading sign goes too, and the status None makes a running load count as not yet
        // shown, so that the refresh after it puts up the sign again.
        ClearRows();
        Guild.PanelGeneralAnimation_Load(listLoadImg, false);
        listLoadStatus = GuildInfoLoadStatus.None;
    }

    public void ListInspect()
    {
        // Spares a list that is up to date from being rebuilt, which would also stop its
        // scrolling.
        if (listLoadStatus != Guild.joinInfoListLoadStatus)
            ListRefresh();
    }

    public void ListRefresh()
    {
        // Comes before the choice, so after a failure, or when nothing was asked for, no old rows
        // remain.
        ClearRows();
        switch (Guild.joinInfoListLoadStatus)
        {
            case GuildInfoLoadStatus.Loading:
                // The page is already waiting. Going on would add Fill and StopWaiting to the
                // manager's actions once more.
                if (listLoadStatus == GuildInfoLoadStatus.Loading)
                    break;
                Guild.PanelGeneralAnimation_Load(listLoadImg, true);
                listLoadStatus = GuildInfoLoadStatus.Loading;
                Guild.joinInfoListActionSuccess += Fill;
                Guild.joinInfoListActionError += StopWaiting;
                break;
            case GuildInfoLoadStatus.Finish:
                Fill(Guild.joinInfoList);
                break;
            case GuildInfoLoadStatus.Failure:
                GuildWords.Tip(GuildBanner.Refusal, GuildWords.Of(GuildWords.Failed));
                break;
            default:
                Log.Info($"{Messages}: nobody has asked for guilds to join");
                break;
        }
    }

    void ClearRows()
    {
        listPageScr.StopMovement();
        listPageScr.ResetChildren();
    }

    // Out of sight it stays as it is, and the next look at the page fills it.
    void Fill(List<GuildInfoAttribute>? guilds)
    {
        // The load may end after the page has gone with its scene; there is then nothing to fill.
        if (Object == null)
            return;
        StopWaiting();
        // The status is left unset here, so it still differs from the manager's Finish and
        // ListInspect draws the rows later.
        if (!listPageScr.IsActive)
            return;
        // Set before the count is looked at: a null or empty list also counts as shown, only
        // without rows.
        listLoadStatus = GuildInfoLoadStatus.Finish;
        if (guilds is { Count: > 0 })
            listPageScr.Unfold(listModelItem, guilds.Count, (index, row) => row.Get<GuildJoinInfo>()!.Refresh(guilds[index]));
    }

    void StopWaiting()
    {
        if (Object != null)
            Guild.PanelGeneralAnimation_Load(listLoadImg, false);
    }

    void Button_ChangeButtonListener()
    {
        VoiceManager.PlayTouch(true);
        // While a load is running the tap does nothing but sound, so no second request starts
        // beside it.
        if (Common.OpenCommNetErrorDialog() || Guild.joinInfoListLoadStatus == GuildInfoLoadStatus.Loading)
            return;
        // Asked before Setup, because ListRefresh goes by the status that it finds in the manager.
        Guild.GetJoinInfoList();
        Setup();
    }

    /// <summary>The boards have the same button.</summary>
    public static void Search()
    {
        VoiceManager.PlayTouch(true);
        if (Common.OpenCommNetErrorDialog())
            return;
        UIManager.OpenPanel(Common.GuildSearchPanel);
        MessageManager.Instance.DispatchMessage(Common.GuildSearchPanel, "Setup");
    }
}
