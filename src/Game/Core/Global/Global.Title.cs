/*
 * Builds the title screen from prefabs, wires its login buttons and offers to play once the start
 * is through. InitLoadAnimStep1 has to come first: the later steps hang their pieces on objects
 * found below Picture and return quietly without it. The buttons stay hidden until
 * GameInitSuccessHandle shows the play button, sets GameInitialized and runs the remaining
 * touches, each in its own BootStrap.Try. Most lookups go through Live() because scene objects can
 * be gone when the title is left and entered again.
 */
using Action = System.Action;

namespace Tobrellan.Game;

// The title screen. It is put together in steps, so that the bar above it moves.
public partial class Global
{
    public const int contPlayBtnTxtID = 200004;
    public const int contFaceBookTxtID = 200169;
    public const int contSavaProgressTxtID = 201038;

    const string Login = "Assets/Login/Prefabs/";
    const int PrivacyTextID = 200634;

    public static bool LoginAnimLoaded { get; set; }
    public static bool IsLogoAnimEnd;

    public SceneObject? MainLogo;
    public StateClips? LoadAnimator;
    public SceneObject? Logo;
    public SceneObject? LogoImg;
    public Button? PlayBtn;
    public Button? FacebookBtn;
    public SceneObject? PrivacyPolicyDialog;
    public Label? PFIDText;

    SceneObject? Picture => LoadAnimator.Live()?.Object;

    /// <summary>The picture with its buttons, which stay hidden.</summary>
    public void InitLoadAnimStep1()
    {
        IsLogoAnimEnd = false;
        CommonDefine.Common.setActive(World.Find("LogoBg/SplashBg"), false);
        // A picture that is still there is used again, so this step can run twice on one scene;
        // the lines below then set it up afresh.
        if (LoadAnimator == null)
            LoadAnimator = AssetsManager.LoadInstance(Login + ForDevice("LoadAnimation") + ".prefab", MainLogo)?.Get<StateClips>();
        if (Picture is not { } picture)
            return;

        // InitLoadAnimStepEnd sets the flag and Global.OnCreate clears it, so the opening clip
        // plays again with each new title scene, but not when the steps repeat in the same one.
        if (!LoginAnimLoaded)
            LoadAnimator!.Play("LoadAnimation_Start");
        picture.Name = "LoginAnimation";
        picture.LocalScale = Vector3.One;
        PlayBtn = TakeButton("LocalLoginBtn/LocalLoginBtn", () => Go(LocalLogin()));
        FacebookBtn = TakeButton("FacebookLoginBtn/FacebookLoginBtn", OnSocialLogin);
        InitPrivacyPolicyDialog();
    }

    static string ForDevice(string name) => name + (DifferentDeviceTool.IsIpad ? "_Ipad" : "_Iphone");

    /// <summary>
    /// The caller must have checked Picture. A missing child or button gives null, which the other
    /// button methods accept.
    /// </summary>
    Button? TakeButton(string path, Action click)
    {
        var button = Picture!.Child(path)?.Get<Button>();
        // The button may come from an earlier pass; without clearing, one tap would run the click
        // action twice.
        button?.Click.Clear();
        button?.Click.Add(click);
        HideLoginBtn(button);
        return button;
    }

    /// <summary>The name of the game in big letters.</summary>
    public void InitLoadAnimStep2()
    {
        if (Picture?.Child("LogoPos") is not { } mark)
            return;
        // The pair is the prefab and its offset from the LogoPos mark: with the mark at (100, 500)
        // a Chinese logo lands at (100, 260), the normal one at (60, 500).
        var (file, way) = LanguageManager.Instance.CurrentLanguage switch
        {
            LanguageType.ChineseSimplified => ("Logo_SimplifiedChinese", new Vector2(0, -240)),
            LanguageType.ChineseTraditional => ("Logo_ChineseTraditional", new Vector2(0, -240)),
            _ => ("Logo_Normal", new Vector2(-40, 0)),
        };
        // The former logo goes first, so a repeated step leaves one logo, in the current language.
        Logo.Live()?.Destroy();
        Logo = AssetsManager.LoadInstance($"{Login}{file}.prefab", mark.Parent);
        if (Logo is null)
            return;
        Logo.Name = "Logo";
        Logo.LocalPosition = mark.LocalPosition + new Vector3(way, 0);
        LogoImg = Picture.Child("LogoImg");
    }

    /// <summary>What lies over the picture.</summary>
    public void InitLoadAnimStep3()
    {
        if (Picture is not { } picture || AssetsManager.LoadInstance(Login + ForDevice("LoadAnimation") + "1.prefab", picture.Parent) is not { } layer)
            return;
        // The layer is laid on the picture before its children move over; they keep their world
        // position and so fit the picture.
        layer.Position = picture.Position;
        // Counts down because SetParent takes the child out of the layer; counting up would skip
        // every second one as the rest move forward. The emptied layer can then be destroyed
        // without them.
        for (var i = layer.Count - 1; i >= 0; i--)
            layer[i].SetParent(picture, keepWorld: true);
        layer.Destroy();
    }

    public void InitLoadAnimStep4() => PutAt("beijing/chuan/ShipWavePos", "ShipWave");

    public void InitLoadAnimStep5() => PutAt("beijing/dimian/WavePos", "Wave");

    void PutAt(string markPath, string name)
    {
        // A sibling that already bears the name ends the call, so a repeated step does not add a
        // second wave.
        if (Picture?.Child(markPath) is not { } mark || mark.Parent!.Child(name) is not null
            || AssetsManager.LoadInstance($"{Login}{name}.prefab", mark.Parent) is not { } made)
            return;
        made.Name = name;
        (made.LocalPosition, made.LocalAngles, made.LocalScale) = (mark.LocalPosition, mark.LocalAngles, mark.LocalScale);
        // The new object takes the mark's place among its siblings, not the end of the row where
        // it was added.
        made.Index = mark.Index;
    }

    /// <summary>The plain sign that stood there while all was loading gives way to the real name.</summary>
    public void InitLoadAnimStepEnd()
    {
        // Set before the test below, so that the flag holds even when there is no sign to fade.
        LoginAnimLoaded = true;
        if (LogoImg.Live() is not { } sign)
            return;
        // The fade runs from 0.2 to 0.8 seconds and the moves take 0.4 + 0.5 = 0.9, so the sign is
        // invisible before it is switched off. From a Y of 100 it goes to 40, then to 250.
        sign.Get<Visual>()?.FadeTo(0, 0.6).Delay(0.2);
        Tweens.Line(sign)
            .Then(sign.MoveLocalYTo(sign.LocalPosition.Y - 60, 0.4))
            .Then(sign.MoveLocalYTo(250, 0.5))
            .OnDone(() => sign.Shown = false);
    }

    public void PlayStartUpAnimation() => LoadAnimator.Live()?.Reset();

    // Buttons

    public void HideLoginBtn(Button? btn)
    {
        if (btn.Live() is not { } button)
            return;
        button.Usable = false;
        button.Object.Shown = false;
    }

    public void ActiveLoginBtn(Button? btn)
    {
        if (btn.Live() is not { } button)
            return;
        button.Usable = true;
        // Whatever scale the button was left with, it comes back at full size.
        button.Object.LocalScale = Vector3.One;
        button.Object.Shown = true;
    }

    void OnSocialLogin()
    {
        VoiceManager.PlayTouch(true);
        var param = new UIParam().SetSingParam("LoginCb", (Action)LoginWithFaceBookCB).SetSingParam("LoginApple", (Action)LoginWithAppleCB);
        if (UserLogin.Instance.IsAppleLoginSupported)
            param.SetSingParam("isLoadLogin", true);
        // Only a panel that implements ITellsOfLogin gets the callback; with another one the
        // button stays until CheckFaceBookBtnCanShow runs again.
        if (UIManager.OpenPanel(LoginPanel, param, null, false, true) is ITellsOfLogin login)
            login.OnLoginCompleted = () => HideLoginBtn(FacebookBtn);
        SilenceWaves();
    }

    public void LoginWithFaceBookCB() => DataAnalysis.RecordUIInteraction("TITLE_SCREEN", "StartUp", "StartUp", "TAP_FaceBook");

    public void LoginWithAppleCB() { }

    /// <summary>
    /// The wave is made by InitLoadAnimStep5; before that step the chain ends in null and nothing
    /// happens.
    /// </summary>
    void SilenceWaves() => Picture?.Child("beijing/dimian/Wave")?.Get<WaveSoundCtrl>()?.SetBoolIsCanPlaySound(false);

    public bool NeedShowQuestionnaireBtn() => false;

    public void CheckQuestionnaireBtn() { }

    /// <summary>
    /// Also names the prefab that CheckFaceBookBtnCanShow looks for, so the button is offered only
    /// if its panel exists.
    /// </summary>
    static string LoginPanel => UserLogin.Instance.IsAppleLoginSupported ? "SaveProgressPanel" : "RemindToLogFaceBookPanel";

    /// <summary>Not on the first start, and not for those who are linked already.</summary>
    public void CheckFaceBookBtnCanShow()
    {
        var login = UserLogin.Instance;
        // The Apple link counts only where Apple login is supported, as && binds tighter than ||.
        if (login.IsFacebookAvailable || login.IsAppleLoginSupported && login.IsAppleAvailable || IsFirstRun
            || !AssetsManager.CheckAssetExist($"UIWindow/{LoginPanel}.prefab"))
            HideLoginBtn(FacebookBtn);
        else
            ActiveLoginBtn(FacebookBtn);
    }

    static bool IsFirstRun => PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_FirstEnterGame);

    // Small print

    public void InitPrivacyPolicyDialog()
    {
        PrivacyPolicyDialog = Picture?.Child("PrivacyPolicyDialog");
        if (PrivacyPolicyDialog is { } box)
            box.Shown = false;
    }

    /// <summary>Only before the first game.</summary>
    public void CheckPrivacyPolicyDialog()
    {
        if (PrivacyPolicyDialog.Live() is not { } box)
            return;
        // On later starts this hides the box, and its texts are left alone.
        box.Shown = IsFirstRun;
        if (!IsFirstRun || box.Child("DescriptionText1")?.Get<Label>() is not { } first)
            return;
        first.Text = LanguageManager.Instance.GetText(PrivacyTextID).Replace("{0}", $"{CommonDefine.Common.MinAge}");
        // The second text takes the size the first was fitted to, read 0.1 seconds after the new
        // words were set.
        if (box.Child("DescriptionText2")?.Get<Label>() is { } second)
            After(0.1, () => second.Size = first.FittedSize);
        box.ToFront();
    }

    public void CheckPFID()
    {
        // Looks the label up again only when the old one is gone, as after a new title scene.
        PFIDText = PFIDText.Live() ?? World.Find("LogoBg/PFIDText")?.Get<Label>();
        if (PFIDText is null)
            return;
        var id = FBPFmanager.GetLocalPlayFabID();
        PFIDText.Enabled = !string.IsNullOrEmpty(id);
        PFIDText.Text = "ID: " + id;
    }

    public VersionTextGetVersion? GetVersionTextComponent()
    {
        if (MainLogo.Live()?.Child("VersionText") is { } text)
            return text.Get<VersionTextGetVersion>();
        DataAnalysis.RecordLogMessage("[UpdateVersionText] VersionTextObj is null!");
        return null;
    }

    // The end of the start

    /// <summary>Offers to play. Whatever else fails here, the play button comes and the game counts as started.</summary>
    public void GameInitSuccessHandle(bool CorrectInitialization)
    {
        PlayerStatus.ChangeGameStatus(PlayerStatus.EPlayerGameStatus.EPGS_Idle);
        // The button and the flag come before the guarded steps, so a failure in one of those
        // cannot hold them back.
        ActiveLoginBtn(PlayBtn);
        GameInitialized = true;
        Prefs.Set("Version", Platform.AppVersion);
        BootStrap.Try("closing the progress bar", () => UIManager.ClosePanel("ForceDownloadDialog"));
        BootStrap.Try("waiting energy", PropManager.ResumeWaitingHearts);
        BootStrap.Try("the title's words", NameButtons);
        BootStrap.Try("the title's other buttons", ShowSmallButtons);
        BootStrap.Try("the player's clocks", PlayerRuntimeData.InitLiveTime);
    }

    void NameButtons()
    {
        // With Apple login the general text shows and the Facebook sign is hidden; without it, the
        // other way round. Both texts are written in either case.
        var isBoth = UserLogin.Instance.IsAppleLoginSupported;
        Write(PlayBtn, "Text", contPlayBtnTxtID);
        Write(FacebookBtn, "Text", contSavaProgressTxtID, isBoth);
        Write(FacebookBtn, "OnlyFBImage/OnlyFBText", contFaceBookTxtID);
        if (FacebookBtn.Live()?.Child("OnlyFBImage") is { } sign)
            sign.Shown = !isBoth;
    }

    static void Write(Button? button, string path, int textID, bool isShown = true)
    {
        if (button.Live()?.Child(path) is not { } place)
            return;
        place.Shown = isShown;
        // A missing or empty translation leaves the words that the label already has.
        if (place.Get<Label>() is { } label && LanguageManager.Instance.GetText(textID) is { Length: > 0 } text)
            label.Text = text;
    }

    void ShowSmallButtons()
    {
        // While start assets are still to be downloaded, the login button and the small print both
        // stay hidden.
        if (!AssetUpdateHelper.CheckGameStartAssetNeedDownload())
        {
            CheckFaceBookBtnCanShow();
            CheckPrivacyPolicyDialog();
            return;
        }
        HideLoginBtn(FacebookBtn);
        if (PrivacyPolicyDialog.Live() is { } box)
            box.Shown = false;
    }
}
