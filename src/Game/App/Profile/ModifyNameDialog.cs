/*
 * Takes a new player name, checks it while it is typed and stores it on confirmation. MyValidate
 * filters single characters, FaultOf judges the whole trimmed name, and CheckPlayerModifyName
 * turns its answer into a message and the button's colour. Confirming a faulty name opens the
 * message; a good one is saved, the dialog closes and the opener's callback runs.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The player types the name that others see.</summary>
public class ModifyNameDialog : TopPanel
{
    public const int Empty_RemindTxtKey = 300035, TooLong_RemindTxtKey = 300036, Character_RemindTxtKey = 300037, BadWord_RemindTxtKey = 300096;
    const int EnterNameText = 200035;
    const int LongestName = 25;

    // From the template
    public InputField mNameField = null!;
    public Button EnterBtn = null!, HideBtn = null!;
    public SceneObject BadWordPop = null!;
    public Label PopRemindTxt = null!;

    Action? named;

    /// <summary>The player's name, or the request for one.</summary>
    public static string NameOrRequest => PlayerRuntimeData.CheckIsDefaultName() ? Words.Of(EnterNameText) : PlayerRuntimeData.PlayerLocalName();

    public override void Init()
    {
        base.Init();
        mNameField.Object.Add<VirtualKeyCheck>().Init(mBaseBg, mNameField);
        mNameField.Filter = MyValidate;
        mNameField.Changed.Add(OnInputValueChange);
        mNameField.Done.Add(OnTypingDone);
        EnterBtn.Click.Add(EnterbtnOnClick);
        HideBtn.Click.Add(HideRemindPop);
    }

    protected override void Fill()
    {
        // Replaced at every opening, so a callback from an earlier one is not run again.
        named = mParam?.GetParam("CloseCallBack") as Action;
        BadWordPop.Shown = HideBtn.Object.Shown = false;
        SetNameFieldText();
        // Colours the button for the text already in the field, before the player types anything.
        OnInputValueChange(mNameField.Text);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // The dialog may have been closed while its opening animation was still running.
        if (IsOpened)
            mNameField.Begin();
    }

    public void SetNameFieldText() => mNameField.Placeholder!.Text = NameOrRequest;

    // Rules

    public static bool IsValidChar(char c) => char.IsLetterOrDigit(c);

    /// <summary>
    /// Stricter than FaultOf: a blank fails here, while the punctuation rule there lets it pass.
    /// </summary>
    public static bool IsValidName(string name) => name.All(IsValidChar);

    public static char MyValidate(string input, int charIndex, char addedChar)
    {
        if (!char.IsWhiteSpace(addedChar))
            return IsValidChar(addedChar) ? addedChar : '\0';
        // Only single blanks inside the name: after "Kit" one is taken, a second beside it or one
        // at the start is refused. Other white space becomes a plain blank.
        var isBesideBlank = charIndex == 0 || input.ElementAtOrDefault(charIndex - 1) == ' ' || input.ElementAtOrDefault(charIndex) == ' ';
        return isBesideBlank ? '\0' : ' ';
    }

    /// <summary>The text that tells the first rule which a name breaks; 0 for a good name.</summary>
    public static int FaultOf(string name) =>
        name.Length == 0 ? Empty_RemindTxtKey
        : name.Length > LongestName ? TooLong_RemindTxtKey
        : BadWordFilter.HasPunctuation(name) ? Character_RemindTxtKey
        : BadWordFilter.HasBadWord(name) ? BadWord_RemindTxtKey
        : 0;

    public bool CheckPlayerModifyName()
    {
        // Trimmed because MyValidate allows a blank at the end; the same trimmed text is saved
        // later.
        var fault = FaultOf(mNameField.Text.Trim());
        // The message is prepared at every change, though it is seen only once ShowRemindPop runs.
        if (fault != 0)
            PopRemindTxt.Text = Words.Of(fault);
        return fault == 0;
    }

    // Typing and confirming

    public void OnInputValueChange(string value) => ChangeMaterialStatus(CheckPlayerModifyName());

    void OnTypingDone(string value)
    {
        // Typing can also end without either key, for instance by leaving the field; then nothing
        // happens.
        if (mNameField.WasEntered)
            EnterbtnOnClick();
        else if (mNameField.WasCancelled)
            OnBackKey();
    }

    /// <summary>A grey button still takes the click, to say what is wrong.</summary>
    public void ChangeMaterialStatus(bool isEnable)
    {
        Common.setImgGray(EnterBtn.Get<Image>(), !isEnable);
        EnterBtn.Child("Text")!.Get<BtnTxtAddShadowOutline>()?.SetNewBtnColor(isEnable ? BtnColorType.Green : BtnColorType.Grey);
    }

    public void EnterbtnOnClick()
    {
        // Enter and the button both lead here, so a closed dialog must not save again.
        if (!IsOpened)
            return;
        if (!CheckPlayerModifyName())
        {
            ShowRemindPop();
            return;
        }
        // Name and tag are stored before the statistics go up and before the callback, which may
        // read them.
        PlayerRuntimeData.PlayerLocalName(mNameField.Text.Trim(), true);
        PlayerRuntimeData.SetNotDefaultNameTag(true);
        Global.FBPFmanager?.UpPlayerStatistics();   // from now on the boards know this player
        Close();
        named?.Invoke();
    }

    public void ShowRemindPop()
    {
        BadWordPop.Shown = HideBtn.Object.Shown = true;
        // Stops a shrinking still under way, which would work against the growing.
        Tweens.Kill(BadWordPop);
        BadWordPop.LocalScale = Vector3.Zero;
        BadWordPop.ScaleTo(1, 0.2).Ease(Ease.OutBack);
    }

    void HideRemindPop()
    {
        Tweens.Kill(BadWordPop);
        BadWordPop.ScaleTo(0, 0.2);
        // The message itself stays shown at scale 0; only the button that catches the click is
        // switched off.
        HideBtn.Object.Shown = false;
        mNameField.Begin();
    }
}
