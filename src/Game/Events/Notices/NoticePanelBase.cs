using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>One event's notice, as a tile in a row or as a large poster. It counts as seen as soon as it is on the screen.</summary>
public class NoticePanelBase : Component
{
    // From the template
    public SceneObject LittlePanel = null!, NormalPanel = null!, TrialPS = null!;
    public Countdown LittleTime = null!, NormalTime = null!;
    public Label LittleWords = null!, NormalWords = null!;
    public SceneObject LittleBubble = null!, NormalBubble = null!;
    public Button ContinueBtn = null!, CloseBtn = null!;
    public float DoScaleSpeed = 0.6f;

    public ActivityNotificationManager.EActivityType MType;

    EventNotice notice = null!;

    static ActivityNotificationManager Manager => ActivityNotificationManager.Instance;

    SceneObject Form => NormalPanel.Shown ? NormalPanel : LittlePanel;

    internal void Begin(EventNotice notice)
    {
        (this.notice, MType) = (notice, notice.Type);
        Manager.SetActivityData(notice.Name);
        if (notice.Words is { } words)
            LittleWords.Text = NormalWords.Text = words();
        // Who has joined on another device gets no second heart.
        var canJoin = notice.Contest?.Invoke().GetActivityStatus() == EventActivityStatus.isWaitRegister;
        if (canJoin)
            Manager.AddNewNeedEnrolActivity(MType);
        LittleBubble.Shown = NormalBubble.Shown = canJoin;
    }

    public virtual void DisplayLittlePanel() => Show(isLarge: false, LittleTime);

    public virtual void DisplayNormalPanel(Action closeAction, Action normalClose)
    {
        Show(isLarge: true, NormalTime);
        ContinueBtn.Click.Add(closeAction);
        CloseBtn.Click.Add(normalClose);
    }

    void Show(bool isLarge, Countdown time)
    {
        (LittlePanel.Shown, NormalPanel.Shown) = (!isLarge, isLarge);
        time.Over.Add(() => Manager.RemoveActivityInEnrolList(MType));
        time.Ask(notice.SecondsLeft, Common.GetActivityRemainTimeTxt);
    }

    /// <summary>The player has joined: a heart flies to his others.</summary>
    public virtual void BeforeClose(Action callback) => ContestSignUp.FlyHeart(NormalPanel.Shown ? NormalBubble : LittleBubble, callback);

    /// <summary>Shrinks into the event's button, which gives a nod.</summary>
    public virtual void OnClose(Action? callback)
    {
        var entry = ActivityPanelNew.OnMap is { } hub ? notice.Entry(hub) : null;
        TrialPS.Shown = true;
        Form.ScaleTo(0, DoScaleSpeed * 1.2);
        Object.MoveTo(entry.Live()?.Position ?? Vector3.Zero, DoScaleSpeed).OnDone(() =>
        {
            entry.Live()?.ScaleTo(1.2f, 0.2).Loops(2, backAndForth: true);
            callback?.Invoke();
            Object.Destroy();
        });
    }
}
