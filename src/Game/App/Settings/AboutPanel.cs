/*
 * Shows the version and leads to the terms, the policy and the deletion of the account. Init ties
 * the buttons to their handlers, and Fill sets the version text and decides whether the delete
 * button is offered.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The version, the small print, and the way to delete the account.</summary>
public class AboutPanel : TopPanel
{
    const int VersionTextId = 201424;

    public Button TermsOfSeviceBtn = null!, PrivacyPolicyBtn = null!, DeleteSaveBtn = null!;
    public Label VersionText = null!;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    public override void Init()
    {
        base.Init();
        TermsOfSeviceBtn.Click.Add(ClickTermsOfSeviceBtn);
        PrivacyPolicyBtn.Click.Add(ClickPrivacyPolicyBtn);
        DeleteSaveBtn.Click.Add(ClickDeleteSaveBtn);
    }

    protected override void Fill()
    {
        VersionText.Text = Words.Of(VersionTextId, Platform.AppVersion);
        // A null or empty account id hides the button.
        DeleteSaveBtn.Object.Shown = !string.IsNullOrEmpty(Global.FBPFmanager.GetLocalPlayFabID());
    }

    public void ClickTermsOfSeviceBtn() => Common.OpenWebInGame(Common.EWebType.EWT_TermsOfSevice, null);

    public void ClickPrivacyPolicyBtn() => Common.OpenWebInGame(Common.EWebType.EWT_PrivacyPolicy, null);

    public void ClickDeleteSaveBtn()
    {
        // True ends it here, with the network error in place of the confirmation.
        if (!Common.OpenCommNetErrorDialog())
            UIManager.OpenPanel("DeleteConfirmationPanel");
    }
}
