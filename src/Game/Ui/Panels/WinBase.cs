namespace Tobrellan.Game;

/// <summary>
/// A panel or dialog: set up at its first opening, hidden when it closes. Subclasses move themselves under a layer of the canvas
/// in <see cref="Init"/>, fill themselves in <see cref="Open"/> and end it with an opening animation.
/// </summary>
public partial class WinBase : Component
{
    public const string contGreyMaterialPath = "Assets/Materials/SpriteGrey.mat";
    public const string contHighLightMaterialPath = "Assets/Materials/SpriteHighLight.mat";
    public const string contHighLightValueMaterialPath = "Assets/Materials/SpriteHighLightValue.mat";
    public const string contOutLineMaterialPath = "Assets/Materials/SpriteOutLine.mat";
    public const string contFbFriGreyPath = "Assets/Materials/FbFriGrey.mat";
    public const string contCommBtnTag = "CommAnimaBtn";

    const string BackdropSprite = "Assets/CommonPanel/Texture/Common/Textures/ui_panel_background.png";

    public enum ESpecialMaterialType
    {
        ESMT_Grey = 0,
        ESMT_HighLight = 1,
        ESMT_HighLightValue = 2,
        ESMT_OutLine = 3,
        ESMT_FbFriGrey = 4,
    }

    public bool IsFirstOpen = true;
    public bool IsOpened { get; set; }
    public string PanelName = "";
    public bool isDestroy;
    public bool OpenPanelOver;          // for subclasses
    public bool IsNeedClickBG = true;   // a backdrop that takes taps
    public UIParam? mParam;             // of the last opening
    public bool IsAnimationing;
    public SceneObject? mBaseBg;        // the visible body
    public Fader? bgCanvasGroup;
    public Image? mPanelImg;            // the dark backdrop
    public HomeTouchAction? touchAction;
    public Button? CloseBtn;
    public bool isMandatoryToStay;      // stays visible below other panels
    public Action? AndroidEscapeCloseCallBack;
    internal int OpeningNumber;         // when it began to open, among all others

    public bool Active { set => Object.Shown = value; }

    public bool CheckIsInited() => !IsFirstOpen;

    public void SetupParam(UIParam? param) => mParam = param;

    public virtual void Register() => UIManager.AddPanelToWinDic(Object.Name, this);

    /// <summary>Once, in the first <see cref="Open"/>.</summary>
    public virtual void Init()
    {
        mPanelImg = Get<Image>();
        if (mPanelImg is not null)
        {
            if (IsNeedClickBG)
                Object.Add<Button>().Usable = false;
            mPanelImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(BackdropSprite);
            mPanelImg.Enabled = false;   // it takes taps and fades; its shade is in the sky's colours, which spares a whole layer
            if (Get<Backdrop>() is null)
                Object.Add<Backdrop>();
        }
        touchAction = Camera.Main.Live()?.Object.Get<HomeTouchAction>();
        mBaseBg = Child("BG");
        if (mBaseBg is not null)
        {
            bgCanvasGroup = mBaseBg.Get<Fader>();
            mBaseBg.LocalScale = Vector3.Zero;
            // One without a cross is closed by a tap anywhere.
            if (IsNeedClickBG && (CloseBtn.Live()?.Object ?? mBaseBg.Child("CloseBtn")) is { Shown: true })
                mBaseBg.Add<PanelBody>();
            if (mPanelImg is not null)
                mPanelImg.Alpha = 0;
        }
        AddHighLightScriptToChildren(Object);
    }

    protected void UseLayer(UIManager.EUIRootType layer) => Object.SetParent(UIManager.getCanvasPartByIndex(layer));

    public virtual void Open()
    {
        if (IsFirstOpen)
        {
            IsFirstOpen = false;
            Init();
        }
        TranslateLabels();
        if (CloseBtn.Live() is { } button)
        {
            if (button.Get<CloseBtnHandle>() is null)
                button.Object.Add<CloseBtnHandle>();
            button.Click.Remove(PlayCloseSound);
            button.Click.Add(PlayCloseSound);
        }
        if (IsOpened)
        {
            Object.Shown = true;
        }
        else
        {
            VoiceManager.PlayOpenDialog(true);
            IsOpened = true;
        }
        TouchEventsManager.SetEventsEnableByGroup(TouchEventsType.TouchMove, "", true);
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, false);
    }

    /// <summary>Subclasses go on with a closing animation.</summary>
    public virtual void Close()
    {
        IsOpened = false;
        if (Object == null)
            return;
        SetBackdropUsable(false);
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);
    }

    /// <summary>
    /// What Esc does to the panel on top. Its close button may answer a question that somebody waits for, so that is pressed if
    /// there is one. While it is off, nobody leaves: something is being shown or must be answered.
    /// </summary>
    public virtual void OnBackKey()
    {
        if (PageExit.Leave(Object))
            return;
        // A plate that shows no cross may still carry one.
        var cross = CloseBtn.Live() ?? (Child("BG/CloseBtn") is { Shown: true } onPlate ? onPlate.Get<Button>() : null);
        if (cross is null)
            Close();
        else if (cross is { IsActive: true, Usable: true })
            (Covering(cross) is { } sheet ? sheet.GetAbove<Button>() : cross)?.Press();
    }

    // While a sheet lies over the cross, clear or not, nobody leaves. A page that a click anywhere closes goes first.
    SceneObject? Covering(Button cross)
    {
        var place = ScreenArea.Of(cross.Object);
        var top = UiInput.At(new Vector2(place.MidX, place.MidY));
        return top is not null && top != cross.Object && top.IsBelow(Object) && !top.IsBelow(cross.Object) ? top : null;
    }

    public override void OnDestroy()
    {
        if (isDestroy)
            return;
        isDestroy = true;
        // A successor may have taken the name since.
        if (!UIManager.WinDic.TryGetValue(Object.Name, out var known) || known == null)
            UIManager.RemovePanelFromWinDic(Object.Name);
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);

        // Destroyed by itself and never reported closed: its lock and the queue would wait for it.
        if (!(IsOpened || IsAnimationing) || Global.IsJumpingScene || World.Tagged("UICanvas") is null || !IsInQueueScene)
            return;
        if (TouchEventsManager.TouchEventsDict.GetValueOrDefault(TouchEventsType.OpenPanel)?.Contains(Object.Name) == true)
            TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, true, true);
        MultiPanelCtrl.Instance.ReportDestroyed(this);
    }

    public virtual void FalseTouch() => touchAction.Live()?.SetIsCanDrag(false);

    public virtual void TrueTouch() => touchAction.Live()?.SetIsCanDrag(true);

    public void SetBasetBtnInteractable()
    {
        if (Get<Button>() is { } button)
            button.Usable = true;
    }

    /// <summary>A material of one's own, to be changed freely.</summary>
    public static Engine.Effect InstantiateMaterial(ESpecialMaterialType type) => Effects.New(type switch
    {
        ESpecialMaterialType.ESMT_Grey => contGreyMaterialPath,
        ESpecialMaterialType.ESMT_HighLightValue => contHighLightValueMaterialPath,
        ESpecialMaterialType.ESMT_OutLine => contOutLineMaterialPath,
        ESpecialMaterialType.ESMT_FbFriGrey => contFbFriGreyPath,
        _ => contHighLightMaterialPath,
    });

    public void AddHighLightScriptToChildren(SceneObject parent)
    {
        for (var i = 0; i < parent.Count; i++)
        {
            if (parent[i].Tag == contCommBtnTag && parent[i].Get<BtnHighLightHandle>() is null)
                parent[i].Add<BtnHighLightHandle>();
            AddHighLightScriptToChildren(parent[i]);
        }
    }

    static void PlayCloseSound() => VoiceManager.PlayCloseDialog(true);

    void TranslateLabels()
    {
        if (!Object.ShownInTree)
            return;
        var labels = new List<UIText>();
        Object.AllBelow(labels);
        foreach (var label in labels)
            label.ChangeTxt();
    }

    void SetBackdropUsable(bool usable)
    {
        if (IsNeedClickBG && Get<Button>() is { } button)
            button.Usable = usable;
    }
}
