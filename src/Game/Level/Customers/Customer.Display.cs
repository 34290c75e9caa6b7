using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// The bubble with the order, the gauge, the face and the voice.
public partial class Customer
{
    const string gaugePath = "Assets/Common/Textures/CustomerMenu/Textures/";

    public static readonly Color contGreen = new(0.6f, 1, 0);
    public static readonly Color contGreenDown = new(0.04f, 200 / 255f, 6 / 255f);
    public static readonly Color contYellow = new(1, 222 / 255f, 0);
    public static readonly Color contYellowDown = new(1, 190 / 255f, 9 / 255f);
    public static readonly Color contRed = new(1, 134 / 255f, 0);
    public static readonly Color contRedDown = new(1, 34 / 255f, 8 / 255f);
    static readonly Color farShade = new(0.68f, 0.64f, 0.76f);

    // The interface of a guest on the mirrored side
    public Vector3 ChangeSide_UIPos = new(-4.4f, 3.5f, 0);
    public Vector3 ChangeSide_RotaV3 = new(0, 180, 0);
    public Vector2 ChangeSide_SatisPos = new(113, 5.8f);
    public Vector2 ChangeSide_MenuPos = new(20, 2.5014f);

    public SceneObject ui = null!;
    public SceneObject PayGold = null!;
    public SceneObject? canvasRoot;
    public SceneObject MenuBGImg = null!;
    public SceneObject Menu = null!;   // holds the icons, one for each dish in order
    public SceneObject RedImg = null!;
    public ClipPlayer? RedImgAni;
    public SceneObject SatisfactionBg = null!;
    public Slider SatisfactionSlider = null!;
    public Image SatisfactionFillImg = null!;
    public SceneObject SatisImg = null!;
    public Image IngotImg = null!;
    public Image GoodImg = null!;
    public bool IsGetIngot;
    public bool IsShowMenu { get; set; }
    public bool IsShowMenuOver;
    public bool IsPlayAni;
    public ESatisColorType mCurSatisColorType;

    /// <summary>The body of a guest that moves; null for those drawn as single faces.</summary>
    public Rig? skeletonAnimation;

    Vector3 bodyScale;

    void BuildUi()
    {
        skeletonAnimation = Object.GetBelow<Rig>(true);
        bodyScale = skeletonAnimation?.Object.LocalScale ?? Vector3.One;
        canvasRoot = World.Tagged("UICanvas")?.Child("Top");
        ui = UIPrefab.Copy(Object);
        PayGold = ui.Child("MenuCanvas/PayGold")!;
        MenuBGImg = ui.Child("MenuCanvas/MenuBGImg")!;
        RedImgAni = MenuBGImg.Get<ClipPlayer>();
        Menu = MenuBGImg.Child("Menu")!;
        RedImg = MenuBGImg.Child("RedImg")!;
        SatisfactionBg = ui.Child("SatisfactionCanvas/SatisfactionBg")!;
        SatisfactionSlider = SatisfactionBg.Get<Slider>()!;
        SatisfactionFillImg = SatisfactionBg.Child("SatisfactionFillImg")!.Get<Image>()!;
        SatisImg = SatisfactionFillImg.Object.Child("Image")!;
        IngotImg = SatisfactionBg.Child("IngotImg")!.Get<Image>()!;
        GoodImg = SatisfactionBg.Child("GoodImg")!.Get<Image>()!;
        musicPlayerNote = SatisfactionBg.Child("Handle Slide Area/Handle/MusicPlayerNote");
        SatisfactionSlider.Changed.Add(value => SatisfactionFillImg.Fill = SatisfactionSlider.Shown);
    }

    void ResetUi()
    {
        ui.Shown = true;
        ui.LocalPosition = new(UIPositon, 0);
        ui.LocalScale = new(UIScale);
        IsGetIngot = ActivityFlipCardDataMgr.Instance.CheckShowGiftCoin();
        IngotImg.Object.Shown = IsGetIngot;
        GoodImg.Object.Shown = IsDemandGood;
        UIRedImgWarningAni(false);
        MenuBGImg.Shown = SatisfactionBg.Shown = PayGold.Shown = false;
        SatisfactionSlider.Shown = 1;
        ResetSatisImg();
    }

    // The gauge

    public void ReplaceSatisfactionColor(ESatisColorType forceCType)
    {
        if (SatisfactionFillImg.Effect is not { } effect)
            return;
        var type = forceCType != ESatisColorType.ESCT_Invaild ? forceCType : SatisfactionSlider.Shown switch
        {
            > goodFrom => ESatisColorType.ESCT_Green,
            >= warnBelow => ESatisColorType.ESCT_Yellow,
            _ => ESatisColorType.ESCT_Red,
        };
        if (type == mCurSatisColorType)
            return;
        mCurSatisColorType = type;
        (effect["_ReplaceColor"], effect["_DownColor"]) = type switch
        {
            ESatisColorType.ESCT_Green => (contGreen, contGreenDown),
            ESatisColorType.ESCT_Yellow => (contYellow, contYellowDown),
            _ => (contRed, contRedDown),
        };
    }

    void PlaceMarker()
    {
        var height = SatisfactionFillImg.Box.Size.Y;
        SatisImg.LocalPosition = new(0, (SatisfactionSlider.Shown - 0.5f) * height, 0);
    }

    public void ResetSatisImg() => SatisImg.Shown = false;

    public void UIRedImgWarningAni(bool settoPlay)
    {
        if (settoPlay)
        {
            if (RedImg.Shown)
                return;
            RedImg.Shown = true;
            RedImgAni?.Play("warning", 0);
        }
        else if (Satisfaction >= warnBelow * MaxSatisfaction)
        {
            RedImg.Shown = false;
            RedImgAni?.Stop();
        }
    }

    // Rainbow hearts

    public bool CheckNeedShowRainbowHeartUI() => GameModeBase.DemandRainbowHeart > 0 || RainbowRushActivity.Instance.CheckRainbowRushIsActive();

    public void CheckRainbowHeartSatisfactionUI()
    {
        SetPicture(SatisfactionBg.Get<Image>(), "RainbowRushSliderBg");
        SetPicture(SatisfactionFillImg, "RainbowRushSlider");
        SetPicture(GoodImg, "RainbowRushGood");
        SatisfactionFillImg.Effect = null;
        SatisfactionFillImg.Tint = Color.White;
        SatisfactionFillImg.Box.Offset = Vector2.Zero;
        IngotImg.Box.Offset = new(0, 120);
    }

    static void SetPicture(Image? image, string name)
    {
        if (image is null || AssetsManager.LoadSpriteFromSpriteAtlas($"{gaugePath}{name}.png") is not { } sprite)
            return;
        image.Sprite = sprite;
    }

    public void CheckRainbowHeartSatisfactionBeginner()
    {
        if (!CheckNeedShowRainbowHeartUI())
            return;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ShowRainbowHeartSatisfactionUI, 2872, SatisfactionBg, null, null);
        CusManager.HoldPatienceInTutorial();
    }

    public void ShowRainbowRushTips()
    {
        var score = GetRainbowHeartScore();
        if (score < 1 || !RainbowRushActivity.Instance.CheckRainbowRushIsActive())
            return;
        var tips = AssetsManager.LoadInstance("Assets/Activity/RainbowRush/Prefabs/CustomerRainbowRushTips.prefab", World.Tagged("UICanvas")?.Child("Medium"));
        if (tips is null)
            return;
        tips.LocalScale = Vector3.One;
        tips.Position = SatisfactionBg.Position;
        tips.ToBack();
        tips.Get<CustomerRainbowRushTips>()?.SetData(score);
    }

    // The bubble

    /// <summary>Makes the icons of the order.</summary>
    public void DisplayDemandMenu()
    {
        for (var place = 0; place < DemandList.Count; place++)
        {
            var demand = DemandList[place];
            if (DisplayCustProd?.Invoke(demand.DemandProductID, Menu) is not { } icon)
                continue;
            icon.Name = "IngredientGroup" + place;
            if (demand.Type == DemandType.Special_Tower)
                StackTower(icon, demand.DemandProductID, place);
            EnsureScaleMenu(icon, demand.DemandProductID);
            FitIntoBubble(icon, DemandList.Count == 1 ? loneIconRoom : iconRoom);
        }
        var layout = Menu.Get<CustomerLayoutGroup>();
        layout?.Heights.Clear();
        Lengthen(DemandList.Count switch { 1 => forOneDish, 2 => 0, _ => forThreeDishes });
        if (layout is not null && GetTowerFoodCount() > 0)
            MakeRoomForTowers(layout);
        layout?.CheckChildCount(true);
    }

    /// <summary>A dish fills its room: a slim glass grows, and a long fish shrinks so that the gauge stays free.</summary>
    static void FitIntoBubble(SceneObject icon, Vector2 room)
    {
        var sprites = new List<SceneSprite>();
        icon.AllBelow(sprites, true);
        var (low, high) = (Vector2.Zero, Vector2.Zero);
        foreach (var picture in sprites)
        {
            // Marks that only show over a pan hide in the dish.
            if (picture is not { Enabled: true, Sprite: { } sprite } || !DmProductManager.IsShownIn(icon, picture.Object))
                continue;
            var (corner, other) = (-sprite.Pivot * sprite.Size, (Vector2.One - sprite.Pivot) * sprite.Size);
            for (var part = picture.Object; part != icon; part = part.Parent!)
            {
                var place = new Vector2(part.LocalPosition.X, part.LocalPosition.Y) * Screen.PerUnit;
                (corner, other) = (corner * part.LocalScale.X + place, other * part.LocalScale.X + place);
            }
            (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, other));
        }
        if (high == low)
            return;
        var fits = room / (high - low);
        icon.LocalScale = new(MathF.Min(largestIcon, MathF.Min(fits.X, fits.Y)));
    }

    static readonly Vector2 iconRoom = new(180, 152), loneIconRoom = new(180, 210);

    const float largestIcon = 1.4f;
    const float forOneDish = -84, forThreeDishes = 164;   // more than for two

    float lengthened;

    /// <summary>The bubble is as long as its order, and its gauge goes with it.</summary>
    void Lengthen(float wanted)
    {
        var more = new Vector2(0, wanted - lengthened);
        lengthened = wanted;
        MenuBGImg.Box!.Size += more;
        SatisfactionBg.Box!.Size += more;
        SatisfactionFillImg.Box.Size += more;
    }

    public void EnsureScaleMenu(SceneObject obj, int productId)
    {
        float? scale = PlayerRuntimeData.LevelRegion switch
        {
            1 or 5 => 0.75f,
            2 or 3 or 4 => 0.9f,
            6 => 0.8f,
            7 => TeaScale(obj, productId),
            < 8 => 1,
            _ => null,
        };
        if (scale is { } size)
            obj.LocalScale = new(size);
    }

    static float TeaScale(SceneObject icon, int dish)
    {
        var dishes = CDManager.Data<DishInfoTable>();
        if (dishes.GetDishSub(dish) is { Count: > 0 })
        {
            var sprites = new List<SceneSprite>();
            icon.AllBelow(sprites, true);
            foreach (var sprite in sprites)
                sprite.Object.LocalScale = Vector3.One;
            return 0.8f;
        }
        return dishes.GetComponentIngredient(dish) switch { [3000710, ..] => 0.9f, [3000712, ..] => 0.8f, _ => 1 };
    }

    public void ShowDemandMenu()
    {
        if (IsShowMenu)
            return;
        IsShowMenu = true;
        MenuBGImg.Shown = SatisfactionBg.Shown = true;
        MenuBGImg.LocalScale = Vector3.One;
        var line = Tweens.Line(MenuBGImg);
        foreach (var height in bounce)
            line.Then(MenuBGImg.ScaleYTo(height, 0.05));
        IsShowMenuOver = true;
        UIManager.GetPanelByName<InteractionPanel>("InteractionPanel")?.AllPropBtnCanUse(true);
        ChangeOrder(10);
    }

    static readonly float[] bounce = [0.93f, 1.05f, 0.98f, 1];

    void ChangeOrder(int by)
    {
        if (skeletonAnimation is not null)
            skeletonAnimation.Order += by;
        else if (Object.Get<SceneSprite>() is { } face)
            face.Order += by;
    }

    /// <summary>Ticks off a served dish; -1 folds the whole bubble away.</summary>
    public void ClearChildren(int Idx, SceneObject? dishT)
    {
        if (Idx < 0)
            FoldBubble();
        else if (Idx < Menu.Count && Menu[Idx] is { } icon)
            icon.ScaleTo(0, 0.2).OnDone(() => TickOff(icon, dishT));
    }

    void FoldBubble()
    {
        if (BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID == 1018)
            BeginnerGuideManager.Instance.AddToTutorialEndCb(Fold);
        else
            Fold();

        void Fold() => ui.ScaleYTo(0, 0.1).OnDone(() => ui.Shown = false);
    }

    void TickOff(SceneObject icon, SceneObject? served)
    {
        var isTower = icon.Name.Contains(TowerProductGroupName);
        for (var place = 0; place < icon.Count; place++)
            if (!isTower || icon[place].Name.Contains("Tower"))
                icon[place].Shown = false;
        if (icon.Get<SceneSprite>() is null)
        {
            var tick = icon.Add<SceneSprite>();
            tick.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas("Assets/CommonPanel/Texture/CommonPanel/Textures/check3.png");
            tick.Layer = "DmProductLayer";
            tick.Order = 100;
        }
        Tweens.Steps(icon, () => AfterTick(icon, served), (1.3f, 0.2f), (0.8f, 0.1f), (1.2f, 0.1f), (0.9f, 0.1f), (1, 0.1f));
        BeHappy();
    }

    void AfterTick(SceneObject icon, SceneObject? served)
    {
        if (served is not null && GameModeBase.DemandProduct > 0)
            PayProductAnimation(served);
        if (served is not null && GameModeBase.DemandGold > 0)
            PlayGoldFlyAnim(served);
        if (IsCanGetPrice)
            return;   // the last tick stays, or the bubble would stand empty until it folds
        icon.ScaleTo(0, 0.65).OnDone(() =>
        {
            icon.Shown = false;
            Menu.Get<CustomerLayoutGroup>()?.CheckChildCount(false);
        });
    }

    void BeHappy()
    {
        if (Expression.Count > 0)
        {
            ShowFace(2);
            return;
        }
        if (IsPlayAni)
            return;
        SetCustomerAnimation(HappyAnimationClipName, false, () =>
        {
            IsPlayAni = false;
            // Only looks: asking whether all is served would take the answer from the one who pays.
            if (IsCanGetPrice)
            {
                SetCustomerAnimation(HappyLoopAnimationClipName, true, null);
                return;
            }
            IsAnger = false;
            SetCustomerAnimation(IdelAnimationClipName, true, null);
        });
    }

    void ReturnIcons()
    {
        var products = new List<DmProduct>();
        Menu.AllBelow(products, true);
        foreach (var product in products)
        {
            if (product.Get<SceneSprite>() is not { } picture)
                continue;
            product.ResetAddGoOrder();
            picture.Order = product.order;
            PoolTools.RecycleObj(product.Object);
        }
        for (var place = Menu.Count - 1; place >= 0; place--)
            Menu[place].Destroy();
    }

    /// <summary>Hides the dishes still wanted behind covers, or shows them.</summary>
    public void SetDemandHideState(bool isHide, int showType)
    {
        DemandIsHide = isHide;
        var cover = EmptyPlateList.Count == 0 && showType != 0 ? AssetsManager.Load($"Assets/Common/Prefab/Special/SpecialIngredients_{showType}.prefab") : null;
        for (var place = 0; place < DemandList.Count && place < Menu.Count; place++)
        {
            if (DemandList[place].IsOK)
                continue;
            var icon = Menu[place];
            if (isHide && cover is not null)
            {
                var plate = cover.Copy(icon);
                plate.LocalScale = new(0.9f / MathF.Max(1, icon.LocalScale.X));
                plate.LocalPosition = Vector3.Zero;
                EmptyPlateList.Add(plate);
            }
            for (var child = 0; child < icon.Count; child++)
                icon[child].Shown = EmptyPlateList.Contains(icon[child]) == isHide;
        }
    }

    /// <summary>For restaurants whose guests have their bubble on the other side.</summary>
    public void CustomUIChangeSide()
    {
        if (Vector3.DistanceSquared(ui.LocalPosition, ChangeSide_UIPos) < 1e-10f)
            return;
        ui.LocalPosition = ChangeSide_UIPos;
        MenuBGImg.LocalAngles = Menu.LocalAngles = ChangeSide_RotaV3;
        SatisfactionBg.LocalPosition = new(ChangeSide_SatisPos, 0);
        Menu.LocalPosition = new(ChangeSide_MenuPos, 0);
    }

    // Body and voice

    /// <summary>Once for each new object of a pool.</summary>
    public void InitAnim()
    {
        skeletonAnimation ??= Object.GetBelow<Rig>(true);
        bodyScale = skeletonAnimation?.Object.LocalScale ?? Vector3.One;
        if (skeletonAnimation is null)
            return;
        skeletonAnimation.Layer = "DmCustomerLayer";
        skeletonAnimation.Order = 0;
    }

    public void SetCustomerAnimation(string animationName, bool loop, Action? cb)
    {
        if (skeletonAnimation is not { } body)
            return;
        IsPlayAni = animationName == HappyAnimationClipName && cb is not null;   // a clip that is cut short never tells its end
        body.Speed = 1;
        body.Play(animationName, loop ? 0 : 1, cb);
    }

    void ShowFace(int mood)
    {
        if (mood < Expression.Count && Object.Get<SceneSprite>() is { } face)
            face.Sprite = Expression[mood];
    }

    public void PlayCustomerSound(ECustomerSoundState state)
    {
        if (CustomerId != 0)
            VoiceManager.PlayCustomerSound(CustomerId, (int)state, true);
    }
}
