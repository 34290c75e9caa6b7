/*
 * Handles the opening, closing and tabs of the leaderboard, which is either a panel of its own,
 * shown by Open, or part of another panel, set up by the Init with parameters. Both ways lead to
 * ShowTab, which turns a toggle on and has InitRankItem build the list; a tap on a toggle gets
 * there through its handler. On the friends' tab LinkFacebook can take the place of the list, and
 * SignIn builds the tab again afterwards.
 */
using static Tobrellan.Game.ELeaderBoardWindowType;

namespace Tobrellan.Game;

/// <summary>Ranks the world's players, or the friends, by their stars: as a panel of its own, and beside each level.</summary>
public partial class LeaderBoardDialog : WinBase
{
    static readonly Color NormalColor = new(1, 0.95686275f, 0.84705883f);
    static readonly Color DiffColor = new(1, 0.90588236f, 0.90588236f);

    public delegate void CheckToggleCallBack(bool state);

    // From the template
    public Toggle FriendsToggle = null!, GlobalToggle = null!;
    public SceneObject Frame = null!, RankPanel = null!;
    public Button? LinkFacebook;

    /// <summary>
    /// False leaves out the base set-up, the layer and the closing click, for a board within
    /// another panel. It counts only until the first Init has run.
    /// </summary>
    public bool InitParent = true;
    public string ItemPath = "Assets/CommonPanel/Prefab/LeaderBoard/LeaderBoardRankItem.prefab";

    /// <summary>Hears true when the friends' tab opens and the player is alone on it.</summary>
    public CheckToggleCallBack? CheckCallBack;

    bool isBound;

    public override void Init()
    {
        // A board within another panel comes here at each opening, and without this check its
        // handlers would be added again and run several times.
        if (isBound)
            return;
        isBound = true;
        if (InitParent)
        {
            base.Init();
            UseLayer(UIManager.EUIRootType.EURT_Top);
            Get<Button>()?.Click.Add(Close);
        }
        CloseBtn?.Click.Add(OnCloseBtnClick);
        LinkFacebook?.Click.Add(OnLinkFacebook);
        FriendsToggle.Changed.Add(onFriendRankValueChange);
        FriendsToggle.Changed.Add(OnFacebookListener);
        GlobalToggle.Changed.Add(onGlobalRankValueChange);
        BoardItemsSL.SetValueChangeCallback(ValueChanged);
        AbsenceHint.Click.Add(AskName);
        RestSelfInfo();
    }

    /// <summary>For the board within another panel, at each of that panel's openings.</summary>
    public void Init(bool state, string cellPath, CheckToggleCallBack callback, ELeaderBoardWindowType windowType)
    {
        (InitParent, ItemPath) = (state, cellPath);
        // Taking the callback away before adding it keeps it single, however often the panel
        // opens. It must be in place before ShowTab, whose toggle may call it.
        CheckCallBack = CheckCallBack - callback + callback;
        Init();
        ShowTab(windowType == ELBWT_Friends);
    }

    public override void Open()
    {
        base.Open();
        // Scrolling stays off until OpenAnimFinishCallback, so the list cannot be dragged during
        // the opening animation.
        SetScrollRectEnable(false);
        PlayOpenAnimation();
        ShowTab(mParam?.GetParam("toggle") is "Friends");
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        SetScrollRectEnable(true);
    }

    public void OnCloseBtnClick() => Close();

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
        Global.FBPFmanager.CheckHUDHeartImgLetter();
    }

    // A tab that is on already tells nobody.
    void ShowTab(bool ofFriends)
    {
        (ofFriends ? FriendsToggle : GlobalToggle).IsOn = true;
        // If the toggle's handler has just built the list, this call ends early in InitRankItem,
        // unless there are fewer than two entries.
        InitRankItem(ofFriends ? ELBWT_Friends : ELBWT_Global);
    }

    public void onFriendRankValueChange(bool on)
    {
        if (on)
            InitRankItem(ELBWT_Friends);
        // Read after InitRankItem, so the count is that of the friends' list, which includes the
        // player: 1 means alone. Leaving the tab reports false.
        CheckCallBack?.Invoke(on && DmPlayerStatisticsList.Count < 2);
    }

    public void onGlobalRankValueChange(bool on)
    {
        if (on)
            InitRankItem(ELBWT_Global);
    }

    /// <summary>Takes the colours of the level's difficulty.</summary>
    public void RefreshBgImg()
    {
        var difficulty = PlayerRuntimeData.LevelInfo?.diff ?? 0;
        ChangePanelBg.Instance.ChangeBg($"{difficulty}", ChangePanelBg.EChangeBg.ECB_LeaderBoard, [Frame]);
        SelfBoardRankMask.Tint = difficulty == 0 ? NormalColor : DiffColor;
    }

    /// <summary>On the friends' tab, who is not signed in sees the way to it instead of the list.</summary>
    public void OnFacebookListener(bool on)
    {
        if (LinkFacebook is null)
            return;
        var isAsked = on && !UserLogin.Instance.IsFacebookAvailable;
        (LinkFacebook.Object.Shown, RankPanel.Shown) = (isAsked, !isAsked);
        var gift = LinkFacebook.Child("FacebookLoginReward_Short")!;
        gift.Shown = LinkFacebook.Child("rewardinfo")!.Shown = isAsked && CommonDefine.Common.IsNeedShowFirstLoginReward();
        if (gift.Shown)
            gift.Get<ClipPlayer>()!.Play("FacebookLoginReward");
    }

    public void OnLinkFacebook()
    {
        VoiceManager.PlayTouch(true);
        // The sign-in runs on UserLogin and not on this dialog, so it can outlast it; SignIn
        // checks for that before it touches the tabs.
        if (!CommonDefine.Common.OpenCommNetErrorDialog())
            UserLogin.Instance.Run(SignIn());
    }

    IEnumerator<Wait> SignIn()
    {
        yield return UserLogin.Through(UserLogin.Instance.LoginFacebookCoroutine(null));
        if (this.Live() is null || !FriendsToggle.IsOn)
            yield break;
        // Without this, InitRankItem could keep the friends' list from before the sign-in. The
        // handlers are called directly because the toggle is already on and reports no change.
        CurWindowType = ELBWT_None;
        OnFacebookListener(true);
        onFriendRankValueChange(true);
    }
}
