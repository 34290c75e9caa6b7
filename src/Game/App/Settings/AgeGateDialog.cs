/*
 * Holds the player until both boxes are ticked, then notes the agreement and goes on. The opening
 * parameters may bring another age and a callback. The sure button follows the two toggles, and
 * Agree saves the flag, closes, has the waiting events checked and calls back last.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The least age, and a tick each for the terms and the policy.</summary>
public class AgeGateDialog : TopPanel
{
    const int AgeText = 200647;

    public Button termsBtn = null!, privacyBtn = null!, sureBtn = null!;
    public Toggle termsToggle = null!, privacyToggle = null!;
    public Label desText = null!;
    public int needAgeLimit = Common.MinAge;
    public Action? onClose;

    public override void Init()
    {
        base.Init();
        termsBtn.Click.Add(() => Common.OpenWebInGame(Common.EWebType.EWT_TermsOfSevice, null));
        privacyBtn.Click.Add(() => Common.OpenWebInGame(Common.EWebType.EWT_PrivacyPolicy, null));
        termsToggle.Changed.Add(OnToggleChangeValue);
        privacyToggle.Changed.Add(OnToggleChangeValue);
        sureBtn.Click.Add(Agree);
    }

    protected override void Fill()
    {
        // A missing or non-integer parameter leaves the age as it was, at first Common.MinAge.
        needAgeLimit = mParam?.GetParam("AgeLimit") as int? ?? needAgeLimit;
        onClose = mParam?.GetParam("CallBack") as Action;
        desText.Text = Words.Of(AgeText, needAgeLimit);
        OnToggleChangeValue(true);
    }

    /// <summary>
    /// The argument is not used; both toggles are read, so Fill can pass either value.
    /// </summary>
    public void OnToggleChangeValue(bool state) => sureBtn.Usable = termsToggle.IsOn && privacyToggle.IsOn;

    public override void OnBackKey() { }

    void Agree()
    {
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_FirstEnterGame, 1, 0);
        PlayerRuntimeData.Save();
        Close();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
        onClose?.Invoke();
    }
}
