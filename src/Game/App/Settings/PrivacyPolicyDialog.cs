/*
 * Shows the notice with the least age and records whether the player accepts or rejects it.
 * Bool_IsAcceptBtn is cleared when the dialog is filled and set before Close, so it already holds
 * the answer while the dialog closes.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Read the policy, or accept it.</summary>
public class PrivacyPolicyDialog : TopPanel
{
    const int NoticeText = 200634;

    public Button readBtn = null!, acceptBtn = null!;
    public Label Words = null!;
    public bool Bool_IsAcceptBtn;

    public override void Init()
    {
        base.Init();
        readBtn.Click.Add(ReadPrivacyPolicy);
        acceptBtn.Click.Add(OnAccept);
        CloseBtn!.Click.Add(onReject);
    }

    protected override void Fill()
    {
        Bool_IsAcceptBtn = false;
        // The label field hides the Words class here, so the class needs its namespace.
        Words.Text = Game.Words.Of(NoticeText, Common.MinAge);
    }

    public void ReadPrivacyPolicy() => Common.OpenWebInGame(Common.EWebType.EWT_PrivacyPolicy, null);

    public void OnAccept()
    {
        Bool_IsAcceptBtn = true;
        Close();
        Record("TAP_YES");
    }

    public void onReject() => Record("TAP_NO");

    static void Record(string answer) => DataAnalysis.RecordUIInteraction("POPUP_PRIVACY", "StartUp", "StartUp", answer);
}
