using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The view before a level ("pieces/levelselect") inside an event's own panel, in place of its main page.</summary>
public sealed class EventLevelView : Component
{
    const float Seconds = 0.3f;

    // From the template
    public LevelSelectFillInfo Info = null!;
    public SceneObject MainPage = null!;

    System.Action? closed;
    bool isBusy;

    public bool IsOpen => Object.Shown;

    public override void OnCreate() => Info.GetCloseBtn()?.Click.Add(Close);

    /// <summary>The level counts as the chosen one from now on; the panel puts the city's back when it closes.</summary>
    public void Open(LevelInfo level, WinBase panel, System.Action? closed = null)
    {
        if (IsOpen || isBusy)
            return;
        (this.closed, isBusy) = (closed, true);
        PlayerRuntimeData.LevelInfo = level;
        MainPage.ScaleTo(0, Seconds).OnDone(() =>
        {
            (MainPage.Shown, Object.Shown) = (false, true);
            Info.Init(false, panel);
            Info.RefreshLevelItemList();
            Object.LocalScale = Vector3.Zero;
            Object.ScaleTo(1, Seconds).Ease(Ease.OutBack).OnDone(() =>
            {
                isBusy = false;
                Info.ResponsePanelOpenAnimFinish();
                Info.RefreshLevelItemPos();
            });
        });
    }

    public void Close()
    {
        if (!IsOpen || isBusy)
            return;
        isBusy = true;
        Info.CloseLimitItem();
        Object.ScaleTo(0, Seconds).OnDone(() =>
        {
            Info.OnClosed();
            Info.ClearAll();
            (MainPage.Shown, Object.Shown) = (true, false);
            MainPage.ScaleTo(1, Seconds).OnDone(() =>
            {
                isBusy = false;
                closed?.Invoke();
            });
        });
    }

    public void Reset()
    {
        Tweens.Kill(Object);
        Tweens.Kill(MainPage);
        isBusy = false;
        (MainPage.Shown, Object.Shown, MainPage.LocalScale) = (true, false, Vector3.One);
    }

    /// <summary>The city's level that is chosen now, or the one remembered before.</summary>
    public static LevelInfo? CityLevel(LevelInfo? before) => PlayerRuntimeData.IsChallengeLevel ? before : PlayerRuntimeData.LevelInfo;

    public static void PutBack(LevelInfo? before)
    {
        if (PlayerRuntimeData.IsChallengeLevel && before is not null)
            PlayerRuntimeData.LevelInfo = before;
    }
}
