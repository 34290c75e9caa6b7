/*
 * Runs the daily sign-in page: it fetches the state of the pot, shows it, and joins a sign-in to
 * its animation. Init wires the controls once; Open resets the flags, registers the messages and
 * fetches, and Close takes the messages, the lock and the waiting away again. A fetch ends in
 * MessageRefresh, which draws the state and starts the flight if a sign-in is waiting for it. Two
 * flags are shared with the signing and the boxes: isSignCallBack holds the new score back until
 * the flight lands, and touchBlock keeps a second tap from starting another sign-in.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The daily sign-in: every member throws something into the guild's pot, and a full pot opens boxes for all.</summary>
public partial class GuildSignPage : Component
{
    public const int maxNum = 20, maxScore = 60;

    const int Failed = 300107, SignedWith = 201236, Tomorrow = 211016;
    const int DaySeconds = 86400;

    // Parts of the template
    public SceneObject activeTra = null!, loadImg = null!, loadMaskSma = null!;
    public Label loadTxt = null!, signNum = null!, levelTxt = null!, DescTxt = null!;
    public Countdown timeTxt = null!;
    public Slider slider = null!;
    public SceneObject levelTra = null!, levelEff = null!;
    public List<GuildSignSlot> signs = [];

    bool isInit;
    bool isSignCallBack;   // signed in, and the answer is not shown yet
    bool touchBlock;

    static GuildManager Guild => GuildManager.Instance;
    static GuildSignAttribute signData => Guild.GuildSignData;
    static string? OwnId => Global.FBPFmanager.GetLocalPlayFabID();
    static int OwnGuild => PlayerRuntimeData.GetGuildID();

    /// <summary>
    /// Runs its body once, since a second pass would copy the boxes again and add each click
    /// handler twice.
    /// </summary>
    public void Init()
    {
        if (isInit)
            return;
        isInit = true;
        InitBoxes();
        for (var i = 0; i < signs.Count; i++)
        {
            // A copy for each handler, counted from 1 as the tiers are.
            var tier = i + 1;
            signs[i].SignBtn.Click.Add(() => SignIn(tier));
        }
        timeTxt.Over.Add(BeginDay);
    }

    public void Open()
    {
        Init();
        (touchBlock, isSignCallBack) = (false, false);
        LockHud(true);
        // Comes before the fetch, so that gifts left over from an earlier day are paid before new
        // data arrives.
        GuildPot.BeginDay();
        (signNum.Text, levelTxt.Text, slider.Value) = ("0/0", "0", 0);
        // Index 1 is tier 2, the one that a video can pay.
        signs[1].ShowPrice(!IsAdReady);
        ShutTip();
        levelEff.Shown = false;
        // Clears what an earlier Open registered, so that a message is not handled twice.
        MessageManager.Instance.RemoveMessage("GuildSignPage");
        MessageManager.Instance.RegisterMessage("GuildSignPage", "Refresh", MessageRefresh);
        MessageManager.Instance.RegisterMessage("GuildSignPage", "SignRefresh", SignRefresh);
        Every(1, 1, CheckIsConnect);
        Fetch();
        ShowState(Guild.GuildSignLoadStatus);
    }

    /// <summary>
    /// StopWaiting also closes the busy panel if a sign-in is under way; a flight that lands later
    /// finds the flag cleared.
    /// </summary>
    public void Close()
    {
        Cancel(CheckIsConnect);
        MessageManager.Instance.RemoveMessage("GuildSignPage");
        Send("LoadMask", false);
        LockHud(false);
        StopWaiting();
    }

    static void Fetch() => Guild.GetTeamCheckInData(OwnId, OwnGuild);

    // Midnight of the server
    void BeginDay()
    {
        GuildPot.BeginDay();
        Fetch();
    }

    /// <summary>
    /// Looks once a second and stops at the first loss of the network; only the next Open starts it
    /// again.
    /// </summary>
    void CheckIsConnect()
    {
        if (CheckNetwork.Check())
            return;
        Cancel(CheckIsConnect);
        Guild.GuildSignCheckInLoadStatus = GuildInfoLoadStatus.Failure;
        ShowState(GuildInfoLoadStatus.Failure);
        // ShowState turns this animation on for a failure, but without a network it has to be off.
        Guild.PanelGeneralAnimation_Load(loadImg, false);
        StopWaiting();
    }

    /// <summary>
    /// Does nothing unless a sign-in is waiting, so the failure paths and Close can call it freely.
    /// </summary>
    void StopWaiting()
    {
        if (!isSignCallBack)
            return;
        isSignCallBack = touchBlock = false;
        UIManager.ClosePanel(Common.BusyPanel);
    }

    // What the fetch has brought

    void MessageRefresh()
    {
        ShowState(Guild.GuildSignLoadStatus);
        if (Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish)
            Refresh();
        // Sent when loading is over, with true for success and false for failure.
        if (Guild.GuildSignLoadStatus != GuildInfoLoadStatus.Loading)
            Send("GuildSignTotorial", Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish);
        // The flight needs a waiting sign-in, data that confirms it, and a finished fetch. A
        // finished fetch that does not show it yet leaves the page waiting.
        if (isSignCallBack && signData.isSign && Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Finish)
        {
            UIManager.ClosePanel(Common.BusyPanel);
            PlayGetScoreAnim();
        }
        else if (Guild.GuildSignLoadStatus == GuildInfoLoadStatus.Failure)
        {
            StopWaiting();
        }
    }

    void ShowState(GuildInfoLoadStatus status)
    {
        var (isLoading, hasFailed) = (status == GuildInfoLoadStatus.Loading, status == GuildInfoLoadStatus.Failure);
        // Only loading locks the controls above the page, so a failure gives them back.
        LockHud(isLoading);
        Send("LoadMask", isLoading);
        loadMaskSma.Shown = loadTxt.Object.Shown = hasFailed;
        DescTxt.Object.Shown = !hasFailed;
        Guild.PanelGeneralAnimation_Load(loadImg, isLoading || hasFailed);
        if (!hasFailed)
            return;
        loadTxt.Text = Text(Failed);
        MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, "Tips", 1, loadTxt.Text);
    }

    static void LockHud(bool isLocked)
    {
        // The panel may not exist, and then only the buttons are switched.
        UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel").Live()?.SetTouchEnable(!isLocked);
        MultiPanelCtrl.Instance.SetHUDInfoBtnsStatus(!isLocked);
    }

    void Refresh()
    {
        signNum.Text = $"{signData.signCount}/{maxNum}";
        // Whole-number division finds the day, and one more gives the next midnight: 90000 / 86400
        // is 1, so the countdown ends at 172800. Exactly at midnight it runs a full day.
        timeTxt.Until(DateTime.UnixEpoch.AddSeconds(((signData.timeStamp / DaySeconds) + 1) * DaySeconds), Common.GetActivityRemainTimeTxt);
        // During a sign-in the old score stays in place, for Land to count up from.
        if (!isSignCallBack)
            (levelTxt.Text, slider.Value) = ($"{signData.teamScore}", signData.teamScore / (float)maxScore);
        ShowBoxes();
        ShowSigns();
    }

    void ShowSigns()
    {
        // Until the landing a slot keeps its button, but unusable. The words differ only for the
        // tier that was used.
        for (var i = 0; i < signs.Count; i++)
            signs[i].Show(signData.isSign && !isSignCallBack, isWaiting: isSignCallBack, Text(signData.score == i + 1 ? SignedWith : Tomorrow));
    }

    static void Send(string key, bool value) => MessageManager.Instance.DispatchMessage(Common.GuildMainPanel, key, value);

    static string Text(int id) => LanguageManager.Instance.GetText(id);
}
