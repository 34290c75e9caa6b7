/*
 * Lets the player pick a fruit and hands the pick to FruitRunActivity. Show has to come first at
 * each opening: it stores the callback, lifts the stop and selects the first fruit. Clicks then go
 * through Select to UpdateUI, which touches only the buttons whose state changes, and Confirm runs
 * the callback once the pick is set.
 */
namespace Tobrellan.Game;

/// <summary>The choice of a fruit. Whoever confirms one takes part.</summary>
public class FruitRunSelectPlayerPanelCtr : Component
{
    const string Busy = "BusynessDialog";

    // From the template, in the order of the fruits
    public List<Button> playerButtons = [];
    public Button confirmButton = null!;

    /// <summary>
    /// -1 matches no button, so Select(0) in Show passes its equality check and draws.
    /// </summary>
    int currentSelectIndex = -1;
    bool isStopSelectPlayer;
    Action? closeCallBack;

    public override void OnCreate()
    {
        for (var i = 0; i < playerButtons.Count; i++)
        {
            // Each click needs its own copy: the loop variable is shared, and every handler would
            // see its last value.
            var fruit = i;
            FruitRunPlayerCtr.Stand(PlaceOf(fruit), fruit)?.PlaySpineAnim("idle", isLoop: true);
            playerButtons[fruit].Click.Add(() => Select(fruit));
        }
        confirmButton.Click.Add(Confirm);
    }

    public void Show(Action? onClose)
    {
        closeCallBack = onClose;
        // Reset before Select, because UpdateUI reads it to unlock the confirm button.
        isStopSelectPlayer = false;
        currentSelectIndex = -1;
        Select(0);
    }

    public void StopSelectPlayer()
    {
        isStopSelectPlayer = true;
        UpdateUI();
    }

    void Select(int fruit)
    {
        if (fruit == currentSelectIndex)
            return;
        currentSelectIndex = fruit;
        UpdateUI();
    }

    public void UpdateUI()
    {
        for (var fruit = 0; fruit < playerButtons.Count; fruit++)
        {
            var isSelected = fruit == currentSelectIndex;
            var selected = playerButtons[fruit].Object.Child("Selected")!;
            // Buttons that stay as they are get skipped, which keeps their animation from starting
            // over.
            if (selected.Shown == isSelected)
                continue;
            selected.Shown = isSelected;
            (PlaceOf(fruit).Count > 0 ? PlaceOf(fruit)[0].Get<SpineAnimCtrl>() : null)?.PlaySpineAnim(isSelected ? "run1" : "idle", isLoop: true);
        }
        confirmButton.Usable = !isStopSelectPlayer;
    }

    SceneObject PlaceOf(int fruit) => playerButtons[fruit].Object.Child("Place")!;

    void Confirm()
    {
        VoiceManager.PlayTouch(true);
        UIManager.OpenPanel(Busy);
        // On failure only the busy dialog goes; the callback is not run and the choice stays.
        FruitRunActivity.Instance.GetEventUserData(true, () => FruitRunActivity.Instance.SetPlayerSelectIndex(currentSelectIndex, () =>
        {
            UIManager.ClosePanel(Busy);
            closeCallBack?.Invoke();
        }), static () => UIManager.ClosePanel(Busy), false);
    }
}
