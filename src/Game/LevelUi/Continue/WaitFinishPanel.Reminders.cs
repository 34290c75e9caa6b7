/*
 * Puts a reminder between the offer's cross and giving up. InitRemindResetInfos picks the event,
 * whose Prepare can call Remind or RemindByTemplate; these bind the offer's cross to
 * showRemindBasTrans and the reminder's own cross to the event's action. With no reminder bound,
 * the offer's cross runs Close. The burger event's bar can take the cross over too, to play its
 * fall first.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// Who gives up while an event runs is first told what that costs there: each event has its reminders, whose own cross gives up.
public partial class WaitFinishPanel
{
    public SceneObject RemindBasTrans = null!;   // from the template

    public ResetRemindType resetRemindType;
    public Action? RemindResetCallBack;
    public DuvedeDevivFloating? duvedeDevivFloating;

    SceneObject? madeReminder;
    Button? reminderCross;

    /// <summary>The cross that gives up for good; null while no reminder is up.</summary>
    public SceneObject? LastCross => RemindBasTrans.Shown ? reminderCross?.Object : null;

    static LevelType Kind => (LevelType)(GameModeBase.LevelInfo?.levelType ?? 0);
    static bool IsBurgerTime => DuvedeDevivDataMgr.Instance.CheckActiveState();

    internal SceneObject Group(ResetRemindType type) => RemindBasTrans.Child($"Pop/{type}")!;

    /// <summary>
    /// Has to run before a new reminder is prepared, as it also undoes that binding. Reminders that
    /// belong to the panel are only hidden, while one made from a template is destroyed.
    /// </summary>
    void ClearReminder()
    {
        RemindBasTrans.Shown = false;
        if (resetRemindType != ResetRemindType.None)
            Group(resetRemindType).Shown = false;
        madeReminder.Live()?.Destroy();
        (resetRemindType, RemindResetCallBack, reminderCross) = (ResetRemindType.None, null, null);
        BindCross(Close);
    }

    void BindCross(Action tapped)
    {
        CloseBtn!.Click.Clear();
        CloseBtn.Click.Add(static () => VoiceManager.PlayCloseDialog(true));
        CloseBtn.Click.Add(tapped);
    }

    /// <summary>
    /// The order of HubEntries.Reminders is the priority. Once the first due entry is found, later
    /// ones are not asked, even if its Prepare binds nothing.
    /// </summary>
    void InitRemindResetInfos() => Array.Find(HubEntries.Reminders, static reminder => reminder.IsDue())?.Prepare(this);

    /// <summary>From now on the offer's cross shows this reminder.</summary>
    internal void Remind(ResetRemindType type, SceneObject reminder, Action giveUp)
    {
        resetRemindType = type;
        reminder.Shown = true;
        BindCross(showRemindBasTrans);
        reminderCross = reminder.Child("closebtn")!.Get<Button>()!;
        reminderCross.Get<Image>()!.Sprite = CloseBtn!.Child("CloseImg")!.Get<Image>()!.Sprite;
        // SetButtonsUsable leaves this cross out, so one switched off by DisableButtons is
        // switched on again here.
        reminderCross.Usable = true;
        reminderCross.Click.Clear();
        reminderCross.Click.Add(giveUp);
    }

    /// <summary>
    /// Returns null if nothing could be made; the offer's cross then keeps the action it had.
    /// </summary>
    internal SceneObject? RemindByTemplate(ResetRemindType type, string path, Action giveUp)
    {
        madeReminder = EventWidget.Make(path, Group(type));
        if (madeReminder is not null)
            Remind(type, madeReminder, giveUp);
        return madeReminder;
    }

    void showRemindBasTrans()
    {
        // A second tap would start the animation over.
        CloseBtn!.Usable = false;
        var (first, second, third) = (RemindBasTrans.Child("Pop/step_1")!, RemindBasTrans.Child("Pop/step_2")!, Group(resetRemindType));
        // The parts start from nothing on each showing: step_1 grows at once, step_2 0.1 seconds
        // later, and the reminder itself when step_2 is done.
        first.LocalScale = second.LocalScale = third.LocalScale = Vector3.Zero;
        (third.Shown, third.Get<Fader>()!.Alpha) = (false, 0);
        RemindBasTrans.Shown = true;
        first.ScaleTo(1, 0.15).Ease(Ease.OutBack);
        second.ScaleTo(1, 0.15).Ease(Ease.OutBack).Delay(0.1).OnDone(() =>
        {
            third.Shown = true;
            third.Get<Fader>()!.FadeTo(1, 0.2);
            third.ScaleTo(1, 0.2).Ease(Ease.OutBack).OnDone(() =>
            {
                var call = RemindResetCallBack;
                // Cleared before the call, so it runs once and a callback set during the call is
                // kept.
                RemindResetCallBack = null;
                call?.Invoke();
            });
        });
    }

    internal void DisableButtons()
    {
        CloseBtn!.Usable = BuyButton.Usable = AdButton.Usable = false;
        reminderCross?.Usable = false;
    }

    // The burger event's bar

    void DuvedeDevivForWaitGameFinish()
    {
        // Open runs again on the same panel, so the bar of the last loss goes first.
        duvedeDevivFloating.Live()?.Object.Destroy();
        duvedeDevivFloating = IsBurgerTime ? EventWidget.Make<DuvedeDevivFloating>(EventWidget.BurgerBar, Child("DuvedeDevivTrans")!) : null;
        duvedeDevivFloating?.onAnimComplete = ClosePanel;
    }

    public void PlayBurgerShowAnim()
    {
        if (duvedeDevivFloating.Live() is not { } bar)
            return;
        bar.PlayShowAnim(false, null);
        // Replaces whatever the cross did before, a bound reminder included.
        BindCross(WaitForFloatingAnimEnd);
    }

    void WaitForFloatingAnimEnd()
    {
        DisableButtons();
        duvedeDevivFloating!.SetProgressOnFail(Close);
    }
}
