/*
 * Runs the friends dialog: its opening and closing, the three toggles, and the hint about full
 * hearts. Init binds the handlers, Fill builds the three tabs, and Open picks one of them, takes
 * the lists back to the top and pins the player's own row. AddRow makes the rows of all tabs, and
 * Empty destroys them before a tab is filled again. closeCallback is static, so it can be set
 * before the dialog exists.
 */
namespace Tobrellan.Game;

/// <summary>The friends in three tabs: sending hearts, receiving them, and who has the most stars. Each opening builds all three anew.</summary>
public partial class FacebookFriendDialog : TopPanel
{
    const string Rows = "Assets/CommonPanel/Prefab/Friends/";

    public delegate void CloseDelegate();

    /// <summary>Runs once, when the dialog has gone.</summary>
    public static CloseDelegate? closeCallback;

    // From the template
    public Toggle SendToggle = null!, GetToggle = null!, RankToggle = null!;
    public SceneObject SendPanel = null!, ReceivePanel = null!, RankPanel = null!;
    public ScrollBox SendList = null!, ReceiveList = null!, RankList = null!;
    public Button InviteBtn = null!, FullHeartHint = null!;
    public Fader HintText = null!;

    protected override bool ClosesOnBackdrop => true;

    static DmFacebookPlayFabManager Social => Global.FBPFmanager;

    public override void Init()
    {
        base.Init();
        SendToggle.Changed.Add(onSendValueChange);
        GetToggle.Changed.Add(onReceiveValueChange);
        RankToggle.Changed.Add(onRankValueChange);
        InviteBtn.Click.Add(OnInviteFaceBookClick);
        FullHeartHint.Click.Add(CloseFullHeartHint);
        RankList.Moved.Add(_ => PinOwnRow());
    }

    protected override void Fill()
    {
        FillSendTab();
        FillReceiveTab();
        FillRankTab();
        CloseFullHeartHint();
    }

    public override void Open()
    {
        base.Open();
        // No parameter means the sending tab; an unknown word leaves the toggles as they are.
        var tab = (mParam?.GetParam("toggle") ?? "send") switch
        {
            "send" => SendToggle,
            "receive" => GetToggle,
            "rank" => RankToggle,
            _ => null,
        };
        tab?.IsOn = true;
        foreach (var list in (ScrollBox[])[SendList, ReceiveList, RankList])
        {
            // Stopped before the offset is reset, or a list still gliding could leave the top
            // again.
            list.StopMoving();
            list.Content.Offset = Vector2.Zero;
        }
        PinOwnRow();
    }

    public void OnCloseBtnClick() => Close();

    public override void Close()
    {
        base.Close();
        Social.CheckHUDHeartImgLetter();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        // The field is cleared before the call, so that the callback can set a new one without
        // losing it.
        var call = closeCallback;
        closeCallback = null;
        call?.Invoke();
    }

    public void onSendValueChange(bool on) => Turn(SendPanel, on);
    public void onReceiveValueChange(bool on) => Turn(ReceivePanel, on);

    public void onRankValueChange(bool on)
    {
        // The page must be shown first, since PinOwnRow does nothing while it is hidden.
        Turn(RankPanel, on);
        PinOwnRow();
    }

    static void Turn(SceneObject page, bool on)
    {
        page.Shown = on;
        if (on)
            VoiceManager.PlayTurnOver(true);
    }

    public void OpenFullHeartHint()
    {
        FullHeartHint.Object.Shown = true;
        HintText.FadeTo(1, 0.3);
    }

    public void CloseFullHeartHint()
    {
        // A fade that is still running would raise the alpha again after it was set to 0.
        Tweens.Kill(HintText);
        HintText.Alpha = 0;
        FullHeartHint.Object.Shown = false;
    }

    public void OnInviteFaceBookClick()
    {
        VoiceManager.PlayTouch(true);
        Social.FaceBookInvite();
    }

    static void Empty(ScrollBox list) => CommonDefine.Common.DestroyAllChild(list.Content.Object);

    static T AddRow<T>(ScrollBox list, string? name) where T : Component
    {
        // The prefab bears the name of the row's class, so the two must be renamed together:
        // FacebookFriendSendItem comes from FacebookFriendSendItem.prefab.
        var row = AssetsManager.LoadInstance($"{Rows}{typeof(T).Name}.prefab", list.Content.Object)!;
        row.Name = name ?? "";
        return row.Get<T>()!;
    }
}
