using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GameNotifications;

namespace Tobrellan.Game.CommonDefine;

/// <summary>Dialogs that many screens share, and questions about the player's country and device.</summary>
public static partial class Common
{
    const int ConnectionTitle = 200164;
    const int RankWithoutNetwork = 300008;
    const int NoNetwork = 300018;
    const int EventIsOverText = 206651;

    static SceneObject? errorBanner;

    /// <summary>True, and the player told, when there is no network.</summary>
    public static bool OpenCommNetErrorDialog() => CheckNetwork.CheckNetError(true);

    /// <summary>The same above a ranking: an older one may be shown again (<paramref name="openDialog"/>).</summary>
    public static bool OpenCommNetErrorDialog(bool isRank, string? openDialog)
    {
        if (!isRank || CheckNetwork.Check())
            return OpenCommNetErrorDialog();
        var words = LanguageManager.Instance;
        var hasRanking = Global.MyEventRank is { RankInf.Count: > 0 };
        var param = new UIParam()
            .SetSingParam("title", words.GetText(ConnectionTitle))
            .SetSingParam("info", words.GetText(hasRanking ? RankWithoutNetwork : NoNetwork));
        if (hasRanking && !string.IsNullOrEmpty(openDialog))
            param.SetSingParam("open_dialog", openDialog);
        UIManager.OpenPanel("CommonSmallDialog", param, null, false, true);
        return true;
    }

    public static bool OpenCommPurchaseDialog(bool isSuccess, bool isCancel)
    {
        UIManager.GetPanelByName<BuyResultDialog>("BuyResultDialog")?.FillInfo(isSuccess, isCancel);
        UIManager.OpenPanel("BuyResultDialog", null, null, false, true);
        return true;
    }

    public static void OpenNormalPopUpDialog(string title, string des, string okBtnStr, string cancelBtnStr, Action? callback, Action? cancelCallback)
    {
        var param = new UIParam()
            .SetSingParam("title", title)
            .SetSingParam("des", des)
            .SetSingParam("okBtnStr", okBtnStr)
            .SetSingParam("cancelBtnStr", cancelBtnStr)
            .SetSingParam("callback", callback);
        if (cancelCallback is not null)
            param.SetSingParam("cancelCallback", cancelCallback);
        UIManager.OpenPanel("GeneralPopUpDialog", param, null, false, true);
    }

    public static void OpenNormalPopUpDialog(int title, int des, int okBtnStr, int cancelBtnStr, Action? callback, Action? cancelCallback)
    {
        var words = LanguageManager.Instance;
        OpenNormalPopUpDialog(words.GetText(title), words.GetText(des), words.GetText(okBtnStr), words.GetText(cancelBtnStr), callback, cancelCallback);
    }

    public static void OpenNormalPopUpDialog(int title, int des, Action? callback, Action? cancelCallback) =>
        OpenNormalPopUpDialog(LanguageManager.Instance.GetText(title), LanguageManager.Instance.GetText(des), "", "", callback, cancelCallback);

    // Reminders

    /// <summary>Under this name is kept that the player was asked about a kind of reminder.</summary>
    public static string NotificationKey(GameNotificationType type) => $"GameNotificationType_{type}";

    /// <summary>Asks once whether to remind the player.</summary>
    public static void CheckNotification(GameNotificationType type)
    {
        if (Prefs.Int(NotificationKey(type)) != 1)
            UIManager.OpenPanel("NotificationsSetPanel", new UIParam().SetSingParam("NotificationIndex", (int)type), null, false, true);
    }

    /// <summary>For sellers whose panel may have stayed open: true, with a word to the player, when the event is over.</summary>
    public static bool RefuseAfterEnd(bool isRunning)
    {
        if (!isRunning)
            ShowPopErrorText(Words.Of(EventIsOverText));
        return !isRunning;
    }

    /// <summary>A banner that says what went wrong and goes by itself.</summary>
    public static void ShowPopErrorText(string text)
    {
        const float from = 180;
        if (errorBanner == null)
        {
            var top = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top);
            errorBanner = AssetsManager.LoadInstance("Assets/CommonPanel/Prefab/Common/GeneralPopText.prefab", top);
        }
        if (errorBanner is not { } banner)
            return;
        banner.ToFront();
        if (banner.FindComponentInPath<Label>("Banner_Text") is { } label)
            label.Text = text;
        PassingWords.Show(banner.Get<Fader>() ?? banner.Add<Fader>(), from, text, banner.Destroy);
    }

    // Country, device, account

    public static bool IsTargetCountry(string countryCode) => Prefs.Text("CountryCode") is { Length: > 0 } known && known == countryCode;

    public static bool IsFrance() => IsTargetCountry("FR") || Platform.Language == SystemLanguage.French;

    public static bool IsPadOrIphone() => Platform.Model.TrimStart().ToLowerInvariant() is var model && (model.StartsWith("iph") || model.StartsWith("ipa"));

    /// <summary>The reward for the first sign-in with a network account is still to be had.</summary>
    public static bool IsNeedShowFirstLoginReward() =>
        !UserLogin.Instance.HasLinkedFacebookAccount && !(UserLogin.Instance.IsAppleLoginSupported && UserLogin.Instance.HasLinkedAppleAccount);
}
