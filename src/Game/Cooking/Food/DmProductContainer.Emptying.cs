/*
 * Empties the place and fills it again. DestroyCurrentProduct puts clocks, flags, smoke and sound
 * back to idle, then lets the plate go to its guest or destroys it. OnStep goes the other way:
 * through CheckAutoAddProduct and AutoAddProduct it lays a copy of AutoProductTemplate on an empty
 * place and hands it to AddProduct. AddFreshProduct gathers raw food without starting a clock. The
 * small Show and Play helpers pass over scene objects that are not there.
 */
namespace Tobrellan.Game;

// The food leaves, and what the place shows and sounds like meanwhile.
public partial class DmProductContainer
{
    /// <summary>Lets go of a plate that is on its way to a guest, and throws any other away. A double tap counts as waste.</summary>
    public virtual void DestroyCurrentProduct(bool IsDouble)
    {
        if (IngredientGroup.Live() is not { } plate)
            return;
        ChangeWorkingObjState(0);
        ShowBurnSmoke(false);
        ShowWorkSmoke(false);
        PlayWorkAudio(false);

        // Has to be read before IngredientGroup is cleared below, because FirstProduct searches
        // through that plate.
        var food = FirstProduct;
        if (food is { IsCanBurn: true })
        {
            if (food.IsBurn)
            {
                // Gives the place back the double-tap setting it had before the food burnt.
                AcceptThrowing(false);
                food.OnBurn(false);
            }
        }
        IngredientGroup = null;
        Working = false;
        ProductNeedChangeSide = false;
        WorkingFinishTime = 0;
        OvertimeStartTime = 0;
        UseCutDownPropSetBurnTime = false;

        // A plate that can be presented lives on; the place merely forgets it. It returns before
        // the waste is counted, so a double tap costs nothing here.
        if (plate.GetIsCanPresent())
        {
            EmptyBowl?.FadeTo(1, 0.3);
            return;
        }
        if (IsDouble)
        {
            if (food is { UseBoostFlag: false })
                CountWaste(plate.Object.Position);
            VoiceManager.PlayTrashThrow(true);
        }
        // Running tweens are ended first, so that none goes on moving an object that is gone.
        Tweens.Kill(plate.Object);
        plate.Object.Destroy();
    }

    /// <summary>
    /// Counts waste without removing anything. The place is where the plate lies or, without one,
    /// this object itself.
    /// </summary>
    public void AddThrowCount() => CountWaste(GetIngredientGroup()?.Position ?? Object.Position);

    void CountWaste(Vector3 place)
    {
        TrashBinContrl._instance.Live()?.ChangeTrashBinSkin();
        EmptyBowl?.FadeTo(1, 0.3);
        // With this prop on, the throw is not counted, though the bin and the fail panel still
        // hear of it.
        if (!PropManager.IsCanTrash)
            PlayerLevelData.CurAbandonCount++;
        if (FailReason is { } panel)
            panel.AbandonPos = place;
    }

    /// <summary>0: idle, 1: working, 2: burnt.</summary>
    public void ChangeWorkingObjState(int state)
    {
        // Without a picture for burnt the last look stays; otherwise the place would show nothing
        // at all.
        if (state == 2 && burnObj is null)
            return;
        Show(idleObj, state == 0);
        Show(workingObj, state == 1);
        Show(burnObj, state == 2);
    }

    static void Show(SceneObject? thing, bool shown)
    {
        if (thing.Live() is { } there)
            there.Shown = shown;
    }

    public void PlayWorkAudio(bool state)
    {
        if (workAudioIndex != -1)
            VoiceManager.CommonPlaySound(workAudioIndex, state, loopWorkAudio);
    }

    public void ShowWorkSmoke(bool state) => Play(WorkSmoke, state);

    public void ShowBurnSmoke(bool state)
    {
        if (state)
        {
            // Something above may hold the smoke back. Then the work smoke is not stopped either.
            if (Object.GetAbove<IHoldsSmokeBack>() is { HoldsSmokeBack: true })
                return;
            ShowWorkSmoke(false);
        }
        Play(BurnedSmoke, state);
    }

    static void Play(Particles? smoke, bool on)
    {
        if (smoke.Live() is not { } there)
            return;
        if (on)
            there.Play();
        else
            there.Stop();
    }

    // Food that comes by itself

    public override void OnStep()
    {
        if (AutoProductTemplate is null || GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish)
            return;
        if (!BeginnerGuideManager.IsSpecial)
            CheckAutoAddProduct(false);
    }

    public void CheckAutoAddProduct(bool isForce)
    {
        if (AutoProductTemplate is not null && !Working && IsEmpty())
            AutoAddProduct(isForce);
    }

    /// <summary>
    /// Does not ask whether the place is empty; CheckAutoAddProduct does that before it calls.
    /// </summary>
    public void AutoAddProduct(bool isForce)
    {
        if (AutoProductTemplate is not { } template || World.Find(DmProductManager.ScenePath)?.Get<DmProductManager>() is not { } menu)
            return;
        var plate = IngredientGroup.LayOn(this, Vector3.Zero);
        // The template knows its ingredient by game ID. This turns it into the table ID for the
        // shop, with which the menu looks up the dish made of that single ingredient.
        var food = ConfigureTable.CDManager.Data<ConfigureTable.IngredientInfoTable>().MakeIngredientTableID(ShopType, template.Get<DmProduct>()!.IngredientGameID);
        var product = template.Copy(plate.Object);
        product.LocalPosition = Vector3.Zero;
        product.LocalAngles = Vector3.Zero;
        if (PropManager.IsUseCutDownCookTime && product.Child("FlashPot") is { } flash)
            flash.Shown = true;
        AddProduct(product, menu.GetProductIDByIngredients([food]), isForce);
    }

    /// <summary>Adds raw food that will be cooked as a whole.</summary>
    public void AddFreshProduct(SceneObject product, int ingredientId)
    {
        var food = product.Get<DmProduct>()!;
        IsFreshProduct = true;
        food.Init();
        IngredientGroup!.AddIngredient2GroupDic(product);
        food.IsCanBurn = !IsProduct && !IsTower && GetDeviceOvercookTime() > 0;
        // Raw food has no countdown of its own, and no finish time is set, so OnFrame does not
        // complete it.
        food.CanCountDown = false;
        // Must come before the next line, which reads entry 0. The first ingredient decides the
        // picture: after 5 and then 7 the list is [5, 7], and both foods were given 5.
        FreshIngredientList.Add(ingredientId);
        food.BeWaitingCookShowFreshImg(FreshIngredientList[0]);
    }
}
