/*
 * Shows the combo in the bar above a level: its length, its gold and the time left to extend it.
 * There are two sets of controls, Combo and FreezeCombo; FindCombo points the fields at one of
 * them, and the other methods write to the fields without knowing which. Freeze changes from the
 * first set to the second when the booster is used. UpdateCombeCountDown fills or empties the
 * time, and DrainCombo lowers it on each frame of a running level while IsCombo is set.
 */
namespace Tobrellan.Game;

// How long the combo is, what it has earned, and how long it lasts.
public partial class TargetLodingPanel
{
    public bool IsCombo;
    public float CurrentComboTime;
    public float MaxComboTime;

    Slider? comboSlider, comboCountDown;
    Label? comboGolds, comboCount;

    public SceneObject? freezeCombo => root.Child("FreezeCombo");
    public SceneObject? Combo => root.Child("Combo");

    void InitCombo()
    {
        FindCombo("Combo", "ComboCountDownBG");
        UpdateCombeCountDown(false);
        UpdateComboGoldsText(0);
        // If the booster already works the change is made at once; otherwise the event brings it
        // later.
        if (PropManager.IsUseFreezeCombo)
            Freeze();
        else
            PropManager.IsUsingProp_FreezeCombo += Freeze;
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        // The event would otherwise keep calling this panel after its end. Taking off a handler
        // that was never added does nothing.
        PropManager.IsUsingProp_FreezeCombo -= Freeze;
    }

    void FindCombo(string group, string time)
    {
        var parts = root.Child(group);
        comboSlider = parts?.Child("ComboNumSlider")?.Get<Slider>();
        comboGolds = parts?.Child("ComboGoldsText")?.Get<Label>();
        comboCount = parts?.Child("ComboNumText")?.Get<Label>();
        comboCountDown = parts?.Child(time)?.Get<Slider>();
        // Read again with each change of controls, so the time shown fits the delay that holds
        // now.
        MaxComboTime = CommonDefine.Common.GetComboDelayTime();
    }

    void Freeze()
    {
        // Running the slide to its end first lets the next line read the final length and not one
        // from mid-slide.
        Tweens.Kill(comboSlider, complete: true);
        // The old values must be read before FindCombo moves the fields. Gold text that is no
        // number counts as 0.
        var (length, count, golds) = (comboSlider?.Value ?? 0, comboCount?.Text ?? "0", int.TryParse(comboGolds?.Text, out var earned) ? earned : 0);
        Show("Combo", false);
        Show("FreezeCombo", true);
        FindCombo("FreezeCombo", "FreezeComboCountDownBG");
        if (comboSlider is not null)
            comboSlider.Value = length;
        if (comboCount is not null)
            comboCount.Text = count;
        UpdateComboGoldsText(golds);
        ShowComboTime();
    }

    void DrainCombo()
    {
        if (!IsCombo)
            return;
        // Stops at 0: with 0.01 s left and a frame of 0.02 s the time becomes 0, not -0.01.
        CurrentComboTime = Math.Max(0, CurrentComboTime - (float)Clock.Delta);
        ShowComboTime();
    }

    void ShowComboTime()
    {
        // The slider takes a share: 3 s left of 4 gives 0.75. A maximum of 0 shows an empty bar
        // instead of dividing by it.
        if (comboCountDown is not null)
            comboCountDown.Value = MaxComboTime > 0 ? CurrentComboTime / MaxComboTime : 0;
    }

    public void UpdateCombeCountDown(bool IsRestart)
    {
        CurrentComboTime = IsRestart ? MaxComboTime : 0;
        ShowComboTime();
    }

    public void UpdateComboSliderValue(int Value)
    {
        if (comboSlider is null)
            return;
        // An older slide would pull the bar towards its own end at the same time.
        Tweens.Kill(comboSlider);
        Tweens.To(comboSlider, bar => bar.Value, (bar, value) => bar.Value = value, Value, 0.3);
        WriteCombo(Value);
    }

    public void SetComboSliderZeroFromMaxCombo()
    {
        if (comboSlider is null)
            return;
        Tweens.Kill(comboSlider);
        comboSlider.Value = 0;
        WriteCombo(0);
    }

    void WriteCombo(int count)
    {
        if (comboCount is null)
            return;
        comboCount.Text = count.ToString();
        Tweens.Kill(comboCount.Object);
        if (count > 0)
            Tweens.Steps(comboCount.Object, null, (1.3f, 0.1f), (1, 0.15f));
    }

    public void UpdateComboGoldsText(int Value)
    {
        if (comboGolds is null)
            return;
        comboGolds.Text = Value.ToString();
        // With no gold the number vanishes and the coin is dimmed to 0.35; any other amount shows
        // both in full.
        comboGolds.Alpha = Value == 0 ? 0 : 1;
        comboGolds.Object.Parent!.Child("Coin")!.Get<Image>()!.Alpha = Value == 0 ? 0.35f : 1;
    }

    public void SetIsCombo(bool isCombo) => IsCombo = isCombo;
}
