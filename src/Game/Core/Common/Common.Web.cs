/*
 * Opens web pages inside the game and starts feedback letters in the player's mail program.
 * Addresses come from Settings by key, each time a property is read. OpenWebInGame turns a page
 * type into an address and passes it to the overload that loads the web view. SendMail builds a
 * mailto link and tells the player whether it could be opened.
 */
namespace Tobrellan.Game.CommonDefine;

/// <summary>Pages of the game's makers. Their addresses are in content/settings.json.</summary>
public static partial class Common
{
    public static string contFacebookFollowWeb => Settings.Text("facebookPage");
    public static string contYoutubeFollowWeb => Settings.Text("videoChannel");
    public static string contTwitterFollowWeb => Settings.Text("newsPage");
    public static string contTermsOfSeviceWeb => Settings.Text("termsPage");
    public static string contPrivacyPolicyWeb => Settings.Text("privacyPage");
    public static string contFranceTermsOfSeviceWeb => Settings.Text("frenchTermsPage");
    public static string contFrancePrivacyPolicyWeb => Settings.Text("frenchPrivacyPage");
    public static string questionnaireWeb => Settings.Text("surveyPage");
    public static string LearnCombolWeb => Settings.Text("comboVideo");
    public static string StoreUrl => Settings.Text("storePage");

    public static void OpenWebInGame(EWebType type, Action? closeAction)
    {
        var address = type switch
        {
            EWebType.EWT_Facebook => contFacebookFollowWeb,
            EWebType.EWT_Twitter => contTwitterFollowWeb,
            EWebType.EWT_Youtube => contYoutubeFollowWeb,
            EWebType.EWT_TermsOfSevice => contTermsOfSeviceWeb,
            EWebType.EWT_PrivacyPolicy => contPrivacyPolicyWeb,
            EWebType.EWT_Questionnaire => questionnaireWeb,
            _ => null,
        };
        // A type without a page in the switch ends in a warning; closeAction is not called then.
        if (address is null)
            Log.Warn("open web in game failure");
        else
            OpenWebInGame(address, closeAction);
    }

    /// <summary>
    /// If the prefab or its WebView component is missing, the chain stops quietly: no page opens
    /// and closeAction is not passed on.
    /// </summary>
    public static void OpenWebInGame(string address, Action? closeAction = null) =>
        AssetsManager.LoadInstance("Prefabs/WebView/WebViewObject")?.Get<WebView>()?.OpenWebView(address, closeAction);

    /// <summary>Opens a letter to the makers that tells what they need to know about this game.</summary>
    public static void SendMail(string? address)
    {
        // Breaks the line both for programs that read the body as plain text and for those that
        // read it as HTML.
        const string Line = "\n<br>";
        const int OpensText = 208801, NoProgramText = 208802, DescribeText = 208803, ThanksText = 208804;
        // Empty network and account ids are written as "0", so their lines never end blank.
        string[] lines =
        [
            Words.Of(DescribeText), "", "",
            "___________________________",
            Words.Of(ThanksText),
            "Version:" + Platform.AppVersion,
            "UDID:" + Utility.DeviceIdentifier,
            "FBID:" + (PlayerRuntimeData.GetFacebookID() is { Length: > 0 } network ? network : "0"),
            "PFID:" + (Global.FBPFmanager.GetLocalPlayFabID() is { Length: > 0 } account ? account : "0"),
            "FCMT:" + FirebaseManager.MessagingToken,
            "Model:" + Platform.Model,
            "OS:" + Platform.SystemVersion,
            "___________________________",
        ];
        var to = string.IsNullOrEmpty(address) ? Settings.Text("supportMail") : address;
        var subject = Uri.EscapeDataString("Feedback for Version:" + Platform.AppVersion);
        // Subject and body are escaped because a raw & or # would end the field early; a space
        // becomes %20 and a line break %0A.
        var isOpened = Platform.OpenUrl($"mailto:{to}?subject={subject}&body={Uri.EscapeDataString(string.Join(Line, lines))}");
        // Success means that the link was opened, not that the letter was sent.
        ShowPopErrorText(Words.Of(isOpened ? OpensText : NoProgramText));
    }
}
