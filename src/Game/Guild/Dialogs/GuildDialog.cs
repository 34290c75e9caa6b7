namespace Tobrellan.Game.GuildSystem;

/// <summary>
/// A dialog above the guild's screen. Messages under its own name tell it what to show. While it has another dialog open it is out
/// of sight, but keeps what it shows.
/// </summary>
public abstract class GuildDialog : WinBase
{
    // From the template
    public SceneObject Window = null!;
    public GuildBanner? Banner;

    protected Action? closeAction;   // of the opener, once, when the player closes it

    bool isComing;
    bool isAway;

    protected static GuildManager Guild => GuildManager.Instance;

    /// <summary>One that is not in the queue of panels leaves the dialogs below it in sight.</summary>
    protected virtual bool IsInQueue => true;

    Fader? Group => Window.Get<Fader>();

    /// <summary>Tells with <see cref="On"/> what the dialog answers to.</summary>
    protected abstract void Listen();

    /// <summary>From now on it answers to nothing.</summary>
    protected virtual void Deafen() => MessageManager.Instance.RemoveMessage(Object.Name);

    protected void On(string key, Action action) => MessageManager.Instance.RegisterMessage(Object.Name, key, action);

    protected void On<T>(string key, Action<T> action) => MessageManager.Instance.RegisterMessage(Object.Name, key, action);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        CloseBtn?.Click.Add(Leave);
    }

    public override void Open()
    {
        Object.Shown = true;
        base.Open();
        Object.ToFront();
        if (IsInQueue)
            PanelOpening();
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, false, true);
        (isAway, isComing, IsAnimationing) = (false, true, true);
        Guild.PanelGeneralAnimation_Open(mPanelImg, Group, Window, Arrive);
        MessageManager.Instance.RemoveMessage(Object.Name);
        On("OnOpen", OnOpen);
        On("OnShut", OnShut);
        On("OnClose", OnClose);
        On<Action>("CloseAction", action => closeAction = action);
        Listen();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        EndOpening();
        IsAnimationing = true;
        Guild.PanelGeneralAnimation_Shut(mPanelImg, Group, Window, Vanish);
    }

    /// <summary>Back into sight.</summary>
    public void OnOpen()
    {
        if (!IsOpened)
            return;   // closed while the other dialog came
        isAway = false;
        Object.Shown = true;
        Guild.PanelGeneralAnimation_Open(mPanelImg, Group, Window, null);
    }

    /// <summary>Out of sight, but still open.</summary>
    public void OnShut()
    {
        if (!IsOpened)
            return;
        Arrive();
        isAway = true;
        Guild.PanelGeneralAnimation_Shut(mPanelImg, Group, Window, () => Object.Shown = false);
    }

    /// <summary>Closed at once, in sight or not.</summary>
    public void OnClose()
    {
        if (!IsOpened)
            return;
        EndOpening();
        Tweens.Kill(Window);
        Vanish();
    }

    // The queue shows what lies under a panel that has gone.
    public override void OnShow()
    {
        if (isAway && IsOpened)
            OnOpen();
    }

    /// <summary>By the player's hand.</summary>
    protected void Leave()
    {
        if (!IsOpened)
            return;
        Close();
        RunCloseAction();
    }

    protected void RunCloseAction()
    {
        var action = closeAction;
        closeAction = null;
        action?.Invoke();
    }

    protected void Send<T>(string panel, string key, T value) => MessageManager.Instance.DispatchMessage(panel, key, value);

    void EndOpening()
    {
        Arrive();
        base.Close();
        Deafen();
        isAway = false;
    }

    void Arrive()
    {
        if (!isComing)
            return;
        isComing = IsAnimationing = false;
        OpenAnimFinishCallback();
    }

    void Vanish()
    {
        IsAnimationing = false;
        ReviveAnimFinishCallback();
        // Esc leaves nothing of it.
        if (Object != null)
            Object.Shown = false;
    }

    public override void OpenAnimFinishCallback()
    {
        if (IsInQueue)
            base.OpenAnimFinishCallback();
        else
            TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, true, true);
    }

    public override void ReviveAnimFinishCallback()
    {
        if (IsInQueue)
            base.ReviveAnimFinishCallback();
    }
}
