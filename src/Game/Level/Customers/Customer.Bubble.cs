/*
 * Builds, sizes, ticks off and folds the bubble that shows a guest's order. DisplayDemandMenu
 * makes one icon for each dish under Menu, fits it and sets the bubble's length; ShowDemandMenu
 * then bounces the bubble in. Icons are found by place, so the children of Menu have to keep the
 * order of DemandList. ClearChildren ticks off one served dish or folds everything, and
 * ReturnIcons empties Menu at the end of the visit.
 */
namespace Tobrellan.Game;

// The bubble with the order.
public partial class Customer
{
    const float largestIcon = 1.4f;
    const float forOneDish = -84, forThreeDishes = 164;   // more than for two

    static readonly Vector2 iconRoom = new(180, 152), loneIconRoom = new(180, 210);
    static readonly float[] bounce = [0.93f, 1.05f, 0.98f, 1];

    /// <summary>
    /// The length added at present, measured from the two-dish bubble. It outlasts a visit, so the
    /// next order changes the boxes by the difference alone.
    /// </summary>
    float lengthened;

    /// <summary>Makes the icons of the order.</summary>
    public void DisplayDemandMenu()
    {
        for (var place = 0; place < DemandList.Count; place++)
        {
            var demand = DemandList[place];
            if (DisplayCustProd?.Invoke(demand.DemandProductID, Menu) is not { } icon)
                continue;
            icon.Name = "IngredientGroup" + place;
            // Stacked before the fitting below, so that the measured box covers the whole tower.
            if (demand.Type == DemandType.Special_Tower)
                StackTower(icon, demand.DemandProductID, place);
            EnsureScaleMenu(icon, demand.DemandProductID);
        }
        var layout = Menu.Get<CustomerLayoutGroup>();
        layout?.Heights.Clear();
        Lengthen(DemandList.Count switch { 1 => forOneDish, 2 => 0, _ => forThreeDishes });
        if (layout is not null && GetTowerFoodCount() > 0)
            MakeRoomForTowers(layout);
        layout?.CheckChildCount(true);
    }

    public void EnsureScaleMenu(SceneObject obj, int productId) => FitIntoBubble(obj, DemandList.Count == 1 ? loneIconRoom : iconRoom);

    /// <summary>A dish fills its room: a slim glass grows, and a long fish shrinks so that the gauge stays free.</summary>
    static void FitIntoBubble(SceneObject icon, Vector2 room)
    {
        // Measures the box around the visible sprites and scales the icon so that it fits the
        // room, at most 1.4 times. A 90 by 304 glass in 180 by 152 gives 2 and 0.5, so 0.5 wins; a
        // 100 by 100 dish in 180 by 210 gives 1.8 and 2.1 and is held at 1.4.
        var sprites = new List<SceneSprite>();
        icon.AllBelow(sprites, true);
        var (low, high) = (Vector2.Zero, Vector2.Zero);
        foreach (var picture in sprites)
        {
            // Marks that only show over a pan hide in the dish.
            if (picture is not { Enabled: true, Sprite: { } sprite } || !DmProductManager.IsShownIn(icon, picture.Object))
                continue;
            var (corner, other) = (-sprite.Pivot * sprite.Size, (Vector2.One - sprite.Pivot) * sprite.Size);
            // Carries both corners up through the parents as far as the icon. The icon's own scale
            // is left out, so fitting twice gives the same result.
            for (var part = picture.Object; part != icon; part = part.Parent!)
            {
                var place = new Vector2(part.LocalPosition.X, part.LocalPosition.Y) * Screen.PerUnit;
                (corner, other) = (corner * part.LocalScale.X + place, other * part.LocalScale.X + place);
            }
            (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, other));
        }
        // Nothing visible was found, and the scale stays as it is.
        if (high == low)
            return;
        var fits = room / (high - low);
        icon.LocalScale = new(MathF.Min(largestIcon, MathF.Min(fits.X, fits.Y)));
    }

    /// <summary>The bubble is as long as its order, and its gauge goes with it.</summary>
    void Lengthen(float wanted)
    {
        // Going from three dishes (164) to one (-84) adds -248, so repeated calls with the same
        // length change nothing.
        var more = new Vector2(0, wanted - lengthened);
        lengthened = wanted;
        MenuBGImg.Box!.Size += more;
        SatisfactionBg.Box!.Size += more;
        SatisfactionFillImg.Box.Size += more;
    }

    public void ShowDemandMenu()
    {
        // Lets the ten orders at the end be added once for each showing; WaitLeave takes ten away
        // again.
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
        // A place outside the menu is ignored. The icon shrinks to 0 first, so the swap from dish
        // to tick happens out of sight.
        if (Idx < 0)
            FoldBubble();
        else if (Idx < Menu.Count && Menu[Idx] is { } icon)
            icon.ScaleTo(0, 0.2).OnDone(() => TickOff(icon, dishT));
    }

    void FoldBubble()
    {
        // In this tutorial step the bubble must stay readable, so the fold waits for the
        // tutorial's end callback.
        if (BeginnerGuideManager.IsTutorialOpening && BeginnerGuideManager.Instance.CurrentID == 1018)
            BeginnerGuideManager.Instance.AddToTutorialEndCb(Fold);
        else
            Fold();

        // Leaves the bubble flat and hidden; ResetUi restores both scale and visibility.
        void Fold() => ui.ScaleYTo(0, 0.1).OnDone(() => ui.Shown = false);
    }

    void TickOff(SceneObject icon, SceneObject? served)
    {
        // In a tower just the parts with "Tower" in their name are hidden, while any other icon
        // hides all its children.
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
        // Grows from the 0 that ClearChildren left and swings to 1 within 0.6 in all; then
        // AfterTick pays out. BeHappy does not wait for it.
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
        // Guests drawn as faces change their picture and are done, as they have no clip to wait
        // for.
        if (Expression.Count > 0)
        {
            ShowFace(2);
            return;
        }
        if (IsPlayAni)
            return;
        // The callback makes SetCustomerAnimation raise IsPlayAni, so a second dish served
        // meanwhile does not restart the clip. At its end the guest goes on being happy if the
        // order is complete, or returns to idling.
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
        // Products with a sprite go back to the pool before their icons are destroyed, or they
        // would be lost with their parents.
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
        // Backwards, so that removing a child does not shift those still to come.
        for (var place = Menu.Count - 1; place >= 0; place--)
            Menu[place].Destroy();
    }

    /// <summary>Hides the dishes still wanted behind covers, or shows them.</summary>
    public void SetDemandHideState(bool isHide, int showType)
    {
        DemandIsHide = isHide;
        // Covers are made just when none exist yet, so hiding twice does not stack them.
        var cover = EmptyPlateList.Count == 0 && showType != 0 ? AssetsManager.Load($"Assets/Common/Prefab/Special/SpecialIngredients_{showType}.prefab") : null;
        for (var place = 0; place < DemandList.Count && place < Menu.Count; place++)
        {
            // A served dish keeps its tick.
            if (DemandList[place].IsOK)
                continue;
            var icon = Menu[place];
            if (isHide && cover is not null)
            {
                var plate = cover.Copy(icon);
                // Undoes the enlargement of the icon: at scale 1.4 the cover gets about 0.64 and
                // still shows at 0.9. A shrunken icon shrinks its cover too.
                plate.LocalScale = new(0.9f / MathF.Max(1, icon.LocalScale.X));
                plate.LocalPosition = Vector3.Zero;
                EmptyPlateList.Add(plate);
            }
            // Hiding shows the covers and hides the rest; revealing does the reverse.
            for (var child = 0; child < icon.Count; child++)
                icon[child].Shown = EmptyPlateList.Contains(icon[child]) == isHide;
        }
    }

    /// <summary>For restaurants whose guests have their bubble on the other side.</summary>
    public void CustomUIChangeSide()
    {
        // Already on the other side, within 0.00001 units.
        if (Vector3.DistanceSquared(ui.LocalPosition, ChangeSide_UIPos) < 1e-10f)
            return;
        ui.LocalPosition = ChangeSide_UIPos;
        // Menu hangs below the background, so its own half turn cancels the one it inherits and
        // the dishes are not mirrored.
        MenuBGImg.LocalAngles = Menu.LocalAngles = ChangeSide_RotaV3;
        SatisfactionBg.LocalPosition = new(ChangeSide_SatisPos, 0);
        Menu.LocalPosition = new(ChangeSide_MenuPos, 0);
    }
}
