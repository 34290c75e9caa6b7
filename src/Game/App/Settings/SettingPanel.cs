/*
 * Runs a panel with two tabs, one for settings and one for the game's social pages. Init seeds the
 * switches from the stored player settings, then connects switches and buttons to their handlers.
 * Fill writes the texts that depend on the account, and OnShow calls it again when the panel comes
 * back into view. Actions that need the network pass through Online, which runs them only if
 * OpenCommNetErrorDialog returns false.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>Sound, language, profile and account on one tab; the game's pages on the other.</summary>
public class SettingPanel : TopPanel
{
    public const int DisConnectTxtKey = 200381, ConnectedTxtKey = 200068, SaveProgressTxtKey = 201038;
    const int VersionText = 201424, PlayerIdText = 206355;
    const int RatedFromSettings = 0x80;

    // From the template
    public Toggle SettingsToggle = null!, MusicCtrlToggle = null!, SoundCtrlToggle = null!;
    public SceneObject SettingsPanel = null!, SocialPanel = null!, Photo = null!;
    public Button SaveProgressBtn = null!, LanguageBtn = null!, ReviewBtn = null!, HelpBtn = null!, ProfileBtn = null!;
    public Button DownloadBtn = null!, ContactUsBtn = null!, deleteBtn = null!;
    public Button NeighboursBtn = null!, NewsBtn = null!, TipsBtn = null!, FriendsBtn = null!;
    public Label NameTxt = null!, SaveStateTxt = null!, VersionTxt = null!, PFIDNumberTxt = null!;

    /// <summary>
    /// Sound sources below the map, gathered once in Init; a source added to the map later is not
    /// in this list.
    /// </summary>
    readonly List<SoundSource> CityMapAsArr = [];

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;
    protected override bool ClosesOnBackdrop => true;

    public override void Init()
    {
        base.Init();
        // The stored numbers run opposite to the switches: 0 means on and anything else means off.
        // Both switches are set before their handlers are added, so that seeding them cannot reach
        // the handlers and write the settings again.
        MusicCtrlToggle.IsOn = PlayerRuntimeData.PlayerMusicSet() == 0;
        SoundCtrlToggle.IsOn = PlayerRuntimeData.PlayerSoundSet() == 0;
        MusicCtrlToggle.Changed.Add(OnMusicCtrlToggleChangeValue);
        SoundCtrlToggle.Changed.Add(OnSoundCtrlToggleChangeValue);
        SettingsToggle.Changed.Add(OnSettingToggleChangeValue);
        // Hidden sources are taken too, because they must follow the sound switch once they are
        // shown. With no object tagged MapCanvas the list stays empty.
        World.Tagged("MapCanvas")?.AllBelow(CityMapAsArr, hidden: true);

        Bind(ProfileBtn, onUserInfoBtnClick);
        Bind(SaveProgressBtn, OnSaveProgressBtnClick);
        Bind(LanguageBtn, OnLanguageBtnClick);
        Bind(HelpBtn, OnHelpAndSuggestBtnClick);
        Bind(DownloadBtn, OnDownloadBtnClick);
        Bind(ReviewBtn, OnRateUsBtnClick);
        Bind(ContactUsBtn, OnContactUsBtnClick);
        Bind(deleteBtn, OnDeleteBtnClick);
        Bind(NeighboursBtn, onOpenFollowFacebook);
        Bind(NewsBtn, onOpenFollowTwitter);
        Bind(TipsBtn, onOpenFollowYoutube);
        Bind(FriendsBtn, OnFriendsBtnClick);
    }

    /// <summary>
    /// Puts the touch sound in front of the action for each button bound in Init. The handler is
    /// added without clearing earlier ones, so binding a button twice would run its action twice
    /// per click.
    /// </summary>
    static void Bind(Button button, Action act) => button.Click.Add(() =>
    {
        VoiceManager.PlayTouch(true);
        act();
    });

    public override void Open()
    {
        // Each opening begins on the settings tab, whichever tab was showing when the panel was
        // last closed.
        SettingsToggle.IsOn = true;
        base.Open();
    }

    protected override void Fill()
    {
        // Without a manager the id is null; null and empty both hide the whole player id line
        // rather than show its caption alone.
        var id = Global.FBPFmanager?.GetLocalPlayFabID();
        VersionTxt.Text = Words.Of(VersionText, Platform.AppVersion);
        PFIDNumberTxt.Object.Shown = !string.IsNullOrEmpty(id);
        PFIDNumberTxt.Text = $"{Words.Of(PlayerIdText)}  {id}";
        ReFreshSaveProgressBtnStatus();
    }

    // Whatever stood above it may have changed the name, the picture or the account.
    public override void OnShow()
    {
        // OnShow can come before Init has finished, and Fill needs a panel that is ready.
        if (CheckIsInited())
            Fill();
    }

    public void RefershFrame() => PersonalInfoMgr.Show(Photo, PersonalInfoMgr.WornPhoto, PersonalInfoMgr.WornFrame);

    public void ShowTheFaceBookHeadImgIcon() => RefershFrame();

    /// <summary>
    /// Brings the save state, the name and the picture up to date together. SaveProgressPanel gets
    /// this method as a callback, so it has to stay callable at times other than Fill.
    /// </summary>
    public void ReFreshSaveProgressBtnStatus()
    {
        // One linked account is enough: Facebook or Apple alone gives the connected text in green,
        // neither gives the other text in red.
        var isLinked = UserLogin.Instance.IsFacebookAvailable || UserLogin.Instance.IsAppleAvailable;
        SaveStateTxt.Text = Words.Of(isLinked ? ConnectedTxtKey : DisConnectTxtKey);
        SaveStateTxt.Tint = Color.Parse(isLinked ? "#2E8B3A" : "#D23C4B");
        NameTxt.Text = ModifyNameDialog.NameOrRequest;
        ShowTheFaceBookHeadImgIcon();
    }

    /// <summary>The panel is hidden behind the languages, so a change passes its labels by.</summary>
    public void RefreshLanguage()
    {
        var labels = new List<UIText>();
        // Labels on the tab that is not showing are hidden, so they have to be asked for or they
        // would keep the old language.
        Object.AllBelow(labels, hidden: true);
        labels.ForEach(label => label.ChangeTxt());
    }

    // Switches

    public void OnSettingToggleChangeValue(bool on)
    {
        // One switch drives both tabs, so exactly one is shown: on gives the settings, off the
        // social pages.
        VoiceManager.PlayTurnOver(true);
        SettingsPanel.Shown = on;
        SocialPanel.Shown = !on;
    }

    public void OnMusicCtrlToggleChangeValue(bool on)
    {
        VoiceManager.ChangeMusicSet(on, true);
        // Stored the other way round, as Init reads it: on is written as 0, off as 1.
        PlayerRuntimeData.PlayerMusicSet(on ? 0 : 1);
    }

    public void OnSoundCtrlToggleChangeValue(bool on)
    {
        VoiceManager.ChangeSoundSet(on, true);
        PlayerRuntimeData.PlayerSoundSet(on ? 0 : 1);
        // The map's sources are switched one by one in addition to the VoiceManager setting.
        // Live() lets the loop pass over those that no longer exist.
        foreach (var source in CityMapAsArr)
            source.Live()?.Enabled = on;
    }

    // Buttons

    public void onUserInfoBtnClick() => UIManager.OpenPanel("PersonalInfoDialog");
    public void OnLanguageBtnClick() => UIManager.OpenPanel("LanguagePanel");
    public void OnDeleteBtnClick() => UIManager.OpenPanel("AboutPanel");
    public void OnHelpAndSuggestBtnClick() => OpenWebInGame(Settings.Text("helpPage"));
    public void OnDownloadBtnClick() => Online(() => UIManager.OpenPanel("DownloadAllDialog"));
    public void OnContactUsBtnClick() => EmailUs();
    public void EmailUs() => SendMail(null);
    public void onOpenFollowFacebook() => Online(() => OpenWebInGame(EWebType.EWT_Facebook, null));
    public void onOpenFollowTwitter() => Online(() => OpenWebInGame(EWebType.EWT_Twitter, null));
    public void onOpenFollowYoutube() => Online(() => OpenWebInGame(EWebType.EWT_Youtube, null));

    /// <summary>
    /// The mark for the rating request is set only after the store page was opened, so a click that
    /// Online stops leaves it as it was.
    /// </summary>
    public void OnRateUsBtnClick() => Online(() =>
    {
        OpenWebInGame(StoreUrl);
        PlayerRuntimeData.SetCanAutoRateUs(RatedFromSettings);
    });

    void OnSaveProgressBtnClick()
    {
        // Without Apple sign-in there is only Facebook to offer, so the panel of choices is
        // skipped. Otherwise that panel is given the refresh method, so that it can update the
        // state shown here.
        if (!UserLogin.Instance.IsAppleLoginSupported)
            OnFaceBookBtnClick();
        else if (UIManager.OpenPanel("SaveProgressPanel") is SaveProgressPanel panel)
            panel.ReFreshSetSaveProgressBtnStatus = ReFreshSaveProgressBtnStatus;
    }

    public void OnFaceBookBtnClick() => Online(() =>
    {
        // One button does both: a linked player is logged out, any other is sent to the login. The
        // refresh after it shows the state at that moment, and OnShow fills the panel again later.
        if (UserLogin.Instance.IsFacebookAvailable)
            Global.FBPFmanager.LogOutFacebook(null);
        else
            UserLogin.Instance.LoginFacebook(null);
        ReFreshSaveProgressBtnStatus();
    });

    void OnFriendsBtnClick() => Online(() =>
    {
        // The friend list needs a linked account. Without one the click starts the login instead,
        // and the list is not opened afterwards by this method.
        if (UserLogin.Instance.IsFacebookAvailable)
            UIManager.OpenPanel("FacebookFriendDialog");
        else
            UserLogin.Instance.LoginFacebook(null);
    });

    static void Online(Action act)
    {
        // A true result means the action is dropped; it is not kept for later, so the player has
        // to click again.
        if (!OpenCommNetErrorDialog())
            act();
    }
}
