/*
 * Asks for a code before the account is deleted on the server. CheckUserInput keeps _deleteTag in
 * step with the field, and DeleteBtnOnClick reads it to remind, delete or go on. Only a successful
 * answer, or having no account id, leads to DeleteTipsPanel, where the save is deleted; a failed
 * request leads to the offline dialog and leaves the save alone.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>"DeleteConfirmationPanel": who types the code has his account deleted, and only after that his save.</summary>
public class DeleteSaveDatePanel : TopPanel
{
    const string Code = "06281";
    const int Description = 201419;
    const string Busy = "BusynessDialog";

    // From the template
    public Button DeleteBtn = null!;
    public InputField userInput = null!;
    public SceneObject Tips = null!;
    public Label DescriptionTxt = null!;

    bool _deleteTag;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    public override void Init()
    {
        base.Init();
        DeleteBtn.Click.Add(DeleteBtnOnClick);
        userInput.Changed.Add(CheckUserInput);
    }

    protected override void Fill()
    {
        // Escaped so that tags in the player's name are shown as text and do not change the colour
        // around it.
        var name = $"<color=#ff4d3f>{TextTags.Escape(PlayerRuntimeData.PlayerLocalName())}</color>";
        DescriptionTxt.Text = string.Format(LanguageManager.Instance.GetText(Description), name);
        Tips.Shown = false;
        CheckUserInput(userInput.Text);
    }

    public override void Close()
    {
        base.Close();
        // Emptied so that the code has to be typed again at the next opening.
        userInput.Text = "";
    }

    /// <summary>The grey button still takes taps, to say what is missing.</summary>
    public void CheckUserInput(string value)
    {
        _deleteTag = value == Code;
        var grey = DeleteBtn.Get<Image>()!.Effect = InstantiateMaterial(ESpecialMaterialType.ESMT_Grey);
        grey["_Strength"] = _deleteTag ? 0 : 1;
    }

    public void DeleteBtnOnClick()
    {
        VoiceManager.PlayTouch(true);
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        if (!_deleteTag)
            Remind();
        else if (Global.FBPFmanager.GetLocalPlayFabID() is { Length: > 0 } account)
            DeleteAccount(account);
        else
            UIManager.OpenPanel(CommonDefine.Common.DeleteTipsPanel);
    }

    void Remind()
    {
        Tweens.Kill(Tips);
        // The earlier wait is stopped by its name, or it would hide the tip too soon after a
        // second tap.
        Stop(nameof(ShowTips));
        Tips.Shown = true;
        Tweens.Steps(Tips, null, (1.1f, 0.2f), (1, 0.05f));
        Run(ShowTips(), nameof(ShowTips));
    }

    public IEnumerator<Wait> ShowTips()
    {
        yield return Wait.Seconds(PassingWords.SecondsToRead(Tips.GetBelow<Label>()?.Text ?? ""));
        Tips.Shown = false;
    }

    static void DeleteAccount(string account)
    {
        UIManager.OpenPanel(Busy);
        // The back key stays off while the request runs. A failure turns it on again; after
        // success DeleteTipsPanel keeps it off.
        Global.Instance.SetBackSpaceEnable(false);
        ServerApi.DeleteUser(new DeleteUserRequest { userId = account }, _ => GoOnTo(CommonDefine.Common.DeleteTipsPanel), error =>
        {
            Log.Info($"The account was not deleted: {error}");
            Global.Instance.SetBackSpaceEnable(true);
            GoOnTo("NetOffLineDialog");
        });
    }

    static void GoOnTo(string panel)
    {
        UIManager.ClosePanel(Busy);
        UIManager.OpenPanel(panel);
    }
}
