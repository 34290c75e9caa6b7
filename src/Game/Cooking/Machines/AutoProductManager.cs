/*
 * Fills all portions in one run of the machine, hands them out one by one, and begins the next run
 * when the last is gone. OnFirstFrame starts the first run; the base class calls StartWork when a
 * run begins and WorkDone when it ends, and WorkDone marks the slots ready through AddAllSlott.
 * AddSlotToTarget empties a slot and calls Refill once none is left. Slots, sprites and capacity
 * share one index, so slot 1 is shown by the second sprite.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Keeps up to three portions ready and refills them.</summary>
public partial class AutoProductManager : BaseProductManager
{
    // From the scene
    public SceneSprite[] spriteList = [];   // the portions
    public int capacity = -1;
    public bool controlNum;   // as many as the device's level
    public SceneObject? readyObj;
    public SceneObject? unReadyObj;
    public int readyAudioIndex = -1;
    public DmProductManager? productManager;
    public DmProductContainer? productContainer;   // takes what is made

    /// <summary>
    /// Only the first capacity entries are used; the length is also the upper limit for capacity.
    /// </summary>
    public bool[] slotIsReady = new bool[3];
    public List<int> TmpList = [];

    public event ProductMakeDelegate? finishCallback;

    public override void OnFirstFrame()
    {
        // Has to come first: it reads deviceLv, used below, and connects StartWork and WorkDone to
        // the run.
        base.OnFirstFrame();
        if (controlNum)
        {
            // At level 2 the first two sprites are shown and capacity becomes 2.
            for (var i = 0; i < spriteList.Length; i++)
                spriteList[i].Object.Shown = i < deviceLv;
            capacity = deviceLv;
        }
        capacity = Math.Min(capacity, slotIsReady.Length);
        Run(StartMaking());
    }

    public override void StartWork() => ChangeReadyState(false);

    public override void WorkDone()
    {
        // Back to idle rather than done, because PlayMakeProductAnim starts only an idle machine.
        state = EMachineState.EMS_Idle;
        AddAllSlott();
        if (readyAudioIndex >= 1)
            VoiceManager.CommonPlaySound(readyAudioIndex, true, false);
        finishCallback?.Invoke();
    }

    public void ChangeReadyState(bool display)
    {
        if (readyObj is not null)
            readyObj.Shown = display;
        if (unReadyObj is not null)
            unReadyObj.Shown = !display;
    }

    public void AddAllSlott()
    {
        for (var i = 0; i < capacity; i++)
        {
            slotIsReady[i] = true;
            if (i < spriteList.Length)
                ChangeSlotSpriteAlpha(spriteList[i], true);
            // Tried once for each slot, but MakeRestaurantProduct adds food only while the
            // container is empty.
            if (productContainer.Live() is not null)
                MakeRestaurantProduct();
        }
        ChangeReadyState(true);
    }

    public void ChangeSlotSpriteAlpha(SceneSprite sprite, bool display) => sprite.FadeTo(display ? 1 : 0, 0.2);

    /// <summary>
    /// True when no slot is ready. A capacity below 1 is answered first, since IndexOf throws on a
    /// negative count.
    /// </summary>
    public bool CheckNeedMake() => capacity < 1 || Array.IndexOf(slotIsReady, true, 0, capacity) < 0;

    /// <summary>Hands out one portion, and starts anew after the last.</summary>
    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        // Searches downwards from the last usable slot, so the highest ready one goes first: with
        // capacity 2 and both ready, slot 1 and then slot 0. The test for capacity avoids a
        // negative start index.
        var last = capacity < 1 ? -1 : Array.LastIndexOf(slotIsReady, true, capacity - 1);
        if (last < 0)
            return false;
        slotIsReady[last] = false;
        if (last < spriteList.Length)
            ChangeSlotSpriteAlpha(spriteList[last], false);
        if (CheckNeedMake())
            Refill();
        // Comes after the refill has begun; with the quick-cooking prop the slots are full again
        // by now.
        callback?.Invoke();
        return true;
    }

    void Refill()
    {
        // With the prop there is no run at all: the slots fill at once, without StartWork or
        // WorkDone.
        if (PropManager.IsUseCutDownCookTime)
        {
            Flashes.Play(flashPotDbAnim);
            AddAllSlott();
        }
        else
        {
            Run(StartMaking());
        }
    }

    public bool PlayMakeProductAnim(ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        // Replaces all earlier subscribers, and null removes them; while the prop is in use they
        // stay as they are.
        if (!PropManager.IsUseCutDownCookTime)
            finishCallback = callback;
        Run(StartMaking());
        return true;
    }

    public bool MakeRestaurantProduct()
    {
        if (productContainer.Live() is not { } place || productManager.Live() is not { } menu || !place.IsEmpty())
            return false;
        var food = CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(PlayerRuntimeData.LevelRegion, ingredientID);
        var plate = IngredientGroup.LayOn(place, Vector3.Zero);
        // The list is shared between calls, so the previous food has to go before the product's id
        // is looked up.
        TmpList.Clear();
        TmpList.Add(food);
        if (menu.MakeProduct(food, plate.Object, false, false) is not { } product)
            return false;
        if (PropManager.IsUseCutDownCookTime && product.Child("FlashPot") is { } flash)
            flash.Shown = true;
        place.AddProduct(product, menu.GetProductIDByIngredients(TmpList), false);
        return false;
    }
}
