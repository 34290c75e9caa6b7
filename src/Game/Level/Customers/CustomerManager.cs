/*
 * Runs a guest's stay from the door to the pool. GenerateCustomer takes a special or a free random
 * guest, places it and writes its order; AddCurOnSeatCustomer, OnCustomerLeave and DestroyCustomer
 * follow as it sits, goes and is recycled. CanInsCustomerIndex holds the positions of the free
 * templates, so each template has at most one guest in the scene. OnFirstFrame must run before the
 * first guest, since it fills that list. CustomerSuffixID gives each guest its id and name and
 * also times the special one.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Brings the guests of a restaurant, gives them their orders, and knows who sits and who wants which dish.</summary>
[Order(FirstFrame = -5)]
public partial class CustomerManager : Component
{
    const int firstOrder = 16777215;   // counts down: later guests stand behind earlier ones

    public static uint CustomerSuffixID;   // guests made in this level
    public static int LayerOrder = firstOrder;

    // From the scene
    public List<SceneObject> CustomerTemplates = [];
    public Vector3[] CustomerPresentPositions = new Vector3[2];   // the doors on both sides
    public GameLogicManager CurLogicManager = null!;
    public Vector3 BigTipOffSet;
    public Vector3 TipOffSet;
    public bool CustomUIChangeSide;
    public bool ApplyCusPresentYPos;

    /// <summary>
    /// Holds positions in CustomerTemplates and is filled once in OnFirstFrame. A template added
    /// later would have no index here, and a removal would shift the ones after it.
    /// </summary>
    public List<int> CanInsCustomerIndex = [];   // templates with nobody in the scene
    public List<Customer> CurOnSeatCustomer = [];   // in the order in which they sat down
    public List<Customer> InSceneCustomer = [];
    /// <summary>
    /// Orders still to be turned into drinks, counted by order and not by dish.
    /// </summary>
    public int OnlyDrinkNum;
    public int DoubleTipNum;
    public bool SuspensionReducesSatisfaction;

    public enum EGenCustomerMethod
    {
        GCM_Random = 0,
        GCM_Config = 1,
    }

    public override void OnFirstFrame()
    {
        // Comes before the indices are built below, which count what is left.
        CustomerTemplates.RemoveAll(template => template.Name == "character_common_1");
        CurOnSeatCustomer = [];
        InSceneCustomer = [];
        dicSpecialCustomer = [];
        LayerOrder = firstOrder;
        CanInsCustomerIndex = [.. Enumerable.Range(0, CustomerTemplates.Count)];
        HookMusicPlayer();
    }

    /// <summary>
    /// Without this the effect would go on calling a manager that is gone.
    /// </summary>
    public override void OnDestroy() => MusicPlayerClear();

    /// <summary>One ready copy of each template, so that no guest has to be loaded in mid-level.</summary>
    public void CacheCustomers()
    {
        foreach (var template in CustomerTemplates)
            Prepare(template);
    }

    /// <summary>
    /// InitAnim runs here ahead of time, and the copy is hidden so that it does not stand in the
    /// scene before its turn.
    /// </summary>
    static void Prepare(SceneObject template)
    {
        PoolTools.CachePools(template, 1, template.Name);
        var ready = PoolTools.GetObj(template, template.Name, false);
        ready.Get<Customer>()?.InitAnim();
        ready.Shown = false;
    }

    public void AddActivityCustomer()
    {
        var festival = FestivalActivityData.Instance;
        foreach (var name in festival.GetActivityCustomerName())
        {
            // A skin that fails to load is skipped before its counterpart is removed, so the
            // ordinary customer keeps coming.
            if (AssetsManager.Load($"Assets/Extend/Prefab/Spin_Customers/{name}.prefab") is not { } template)
                continue;
            CustomerTemplates.Add(template);
            var replaced = festival.ChangeSkinCustomerCorrespondence(name);
            if (!string.IsNullOrEmpty(replaced) && CustomerTemplates.Find(other => other.Name == replaced) is { } old)
                CustomerTemplates.Remove(old);
        }
    }

    /// <summary>Makes a customer with its order; null when nobody can come now.</summary>
    public SceneObject? GenerateCustomer(EShopType ShopType, int CustomerID)
    {
        // Only -1 is served; any other id gives null. The test stands first, so such a call uses
        // up neither the special guest nor a free template.
        if (CustomerID != -1 || (CheckSpecialCustomer() ?? SimpleRandomCustomer()) is not { } guest)
            return null;
        var customer = guest.GetBelow<Customer>(true)!;
        var side = IsVeryFirst ? 0 : SimpleRandomPresentIdx();
        if (customer.skeletonAnimation is { } body)
        {
            body.Order = LayerOrder--;
            guest.Position = CustomerPresentPositions[side];
        }
        customer.ID = CustomerSuffixID;
        guest.Name = "Customer" + CustomerSuffixID;
        // By default a guest leaves by the door opposite its entrance; OnCustomerLeave replaces
        // this by seat.
        customer.WillExitPosition = CustomerPresentPositions[1 - side];
        customer.DemandList = [];
        customer.CusManager = this;
        customer.ResetSatisImg();
        customer.RegisterCustoemrActionCallback();
        customer.DisplayCustProd = CurLogicManager.ProductManager.CreateMenu;
        // If the level gives no dishes, this logs an error and the guest comes with the empty list
        // set above.
        CreateDemandFromCustomer(ref customer.DemandList, ShopType);
        customer.NoticeCustomerPresent();
        CurLogicManager.AddGamePauseListener(customer.HandleGamePause);
        CurLogicManager.AddGameRRuningEventListener(customer.HandleGameRRuning);
        // Raised last, so that id and name carry the same number, and only for guests really made.
        // CheckSpecialCustomer counts on that.
        CustomerSuffixID++;
        return guest;
    }

    // The first guest of all comes from the left, where the tutorial points.
    static bool IsVeryFirst =>
        PlayerRuntimeData.PlayerSelectedLevel == 1 && PlayerRuntimeData.GetCityLevelStatus(1) == 1 && GameInstance.CustomerPresentCount == 0;

    /// <summary>
    /// Null when each template already has its guest in the scene.
    /// </summary>
    SceneObject? SimpleRandomCustomer()
    {
        if (CanInsCustomerIndex.Count == 0)
            return null;
        var index = CanInsCustomerIndex[Rand.Int(0, CanInsCustomerIndex.Count)];
        var guest = Take(CustomerTemplates[index]);
        // DestroyCustomer needs this index to free the template and to find its pool.
        guest.Get<Customer>()!.CustomerTmpleteIndex = index;
        CanInsCustomerIndex.Remove(index);
        return guest;
    }

    SceneObject Take(SceneObject template)
    {
        var guest = PoolTools.GetObj(template, template.Name);
        guest.SetParent(null);
        var customer = guest.Get<Customer>()!;
        // Runs at each taking, because a pooled object may have served as an earlier guest.
        customer.Init();
        if (CustomUIChangeSide)
            customer.CustomUIChangeSide();
        return guest;
    }

    public string GetCustomerName(int idx) => CustomerTemplates[idx].Name;
    /// <summary>
    /// 0 or 1, an index into CustomerPresentPositions.
    /// </summary>
    public int SimpleRandomPresentIdx() => Rand.Int(0, 2);

    // Orders

    public void CreateDemandFromCustomer(ref List<Customer.DemandData> DemandList, EShopType ShopType, CommonDefine.Common.EDemandGenMethod method = CommonDefine.Common.EDemandGenMethod.DGM_Random)
    {
        // Null when there is no level controller or it has no dishes; the list is then left as it
        // was.
        if (GameModeBase.LevelController?.Generate() is not { } dishes)
        {
            Log.Error("error: Get Dish demand error.");
            return;
        }

        var menu = CDManager.Data<DishInfoTable>();
        DemandList ??= [];
        DemandList.Clear();
        foreach (var dish in BeginnerGuideManager.Instance.GuidedOrder(dishes))
            DemandList.Add(new(dish, false, menu.GetDishSub(dish) is { Count: > 0 } ? DemandType.Special_Tower : DemandType.Normal));

        // 0 also when the table has no drink for this shop, and then no charge is used up.
        var drink = OnlyDrinkNum >= 1 ? menu.GetDrinkTypeFoodID((int)ShopType) : 0;
        if (drink == 0)
            return;
        // The number of demands stays: an order of three dishes becomes three of the same drink.
        // The type is reset because a replaced dish may have been a tower.
        foreach (var demand in DemandList)
            (demand.DemandProductID, demand.Type) = (drink, DemandType.Normal);
        if (--OnlyDrinkNum == 0)
            UIManager.GetPanelByName<InteractionPanel>("InteractionPanel")?.ChangeOnlyDrinkBtnStatus(true);
    }

    /// <summary>
    /// Sets the count and does not add to it, so a second use while some are left only refills it.
    /// </summary>
    public void ChangeOnlyDrinkNum() => OnlyDrinkNum = CDManager.Data<BoosterInfoTable>().GetOnlyDrinkCount();
    public void ChangeDoubleTipNum() => DoubleTipNum = CDManager.Data<BoosterInfoTable>().GetMoreTip();

    // Coming and going

    public void AddCurOnSeatCustomer(Customer customer)
    {
        CurOnSeatCustomer.Add(customer);
        OnSpecialCustomerSeat(customer);
        MusicPlayerTutorialFromFirstCustomer(customer.Object);
    }

    public void OnCustomerArriveSeat() { }

    public void OnCustomerLeave(Customer customer)
    {
        // Seats 0 and 1 leave by the first door, all others by the second.
        customer.WillExitPosition = CustomerPresentPositions[customer.CurSeatIdx < 2 ? 0 : 1];
        var speed = MathF.Abs(customer.Speed);
        // Abs comes first because the speed may already be negative: with -3 at X 2 and the exit
        // at X 10, the guest walks at 3.
        customer.Speed = customer.WillExitPosition.X > customer.Object.Position.X ? speed : -speed;
        // Nothing is found after WalkOffAllCustomer has emptied the list; the special customer's
        // state is still cleared below.
        var place = CurOnSeatCustomer.FindLastIndex(seated => seated.ID == customer.ID);
        if (place >= 0)
            CurOnSeatCustomer.RemoveAt(place);
        OnSpecialCustomerLeave(customer);
    }

    /// <summary>Takes a customer back who is out of the door.</summary>
    public void DestroyCustomer(Customer customer, int customerTmpleteIndex)
    {
        // Special customers have no place in CustomerTemplates, so they must return before the
        // index is used.
        if (customer.IsSpecialCustomer)
        {
            specialCustomerInScene = false;
            PoolTools.RecycleObj("character_special_" + customer.CustomerId, customer.Object);
            return;
        }
        // A second entry would let two guests of one template in and make it likelier to be drawn.
        if (!CanInsCustomerIndex.Contains(customerTmpleteIndex))
            CanInsCustomerIndex.Add(customerTmpleteIndex);
        PoolTools.RecycleObj(CustomerTemplates[customerTmpleteIndex].Name, customer.Object);
    }

    public void WalkOffAllCustomer()
    {
        Log.Info(" WalkOffAllCustomer  CurOnSeatCustomer.Count:" + CurOnSeatCustomer.Count);
        // The guests walk off half a second later, but the list is emptied at once, so nobody can
        // be picked for a dish in between.
        Run(DelayWalkOff());
        CurOnSeatCustomer.Clear();
        curOnSeatSpecialCustomerID = 0;
    }

    static IEnumerator<Wait> DelayWalkOff()
    {
        yield return Wait.Seconds(0.5);
        var guests = new List<SceneObject>();
        // Goes by tag, because the seated list is already empty and guests on their way are not in
        // it.
        World.AllTagged("Customer", guests);
        Log.Info(" DelayWalkOff " + guests.Count);
        foreach (var guest in guests)
        {
            if (guest.Get<Customer>() is not { } customer)
                continue;
            // Those already leaving keep their status, but the game-over steps below apply to them
            // too.
            if (customer.MyStatus != ECustomerStatus.CS_Leaving)
                customer.ChangeStatus(ECustomerStatus.CS_Leaving, true);
            customer.OnGameOver();
            customer.ClearChildren(-1, null);
        }
    }

    public void ChangeCustomersDemandStatusOnSeat(bool isOK)
    {
        // Runs backwards, so that a customer who drops out of the list during WaitLeave makes the
        // loop skip nobody.
        for (var place = CurOnSeatCustomer.Count - 1; place >= 0; place--)
            CurOnSeatCustomer[place].WaitLeave(ECustomerLeaveReason.CLR_MaxCombo2);
    }
}
