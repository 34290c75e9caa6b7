/*
 * Serves dishes to customers and books what that earns. AfterPassedCustomer picks the customer,
 * HandOver sends the plate to the matching icon and empties the place, and BookSale then reports
 * the sale, counts drinks, updates the demand, adds the price and says goodbye once the order is
 * complete. The running totals live in PlayerLevelData, and ShowTarget passes those that the level
 * asks for to the target panel. Food lost in special cooking is counted here too, and the panel
 * for the fail reason learns where it happened.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Handing dishes to customers, and what that earns.
public partial class GameLogicManager
{
    const int drinkActivity = 3;
    const int fruitActivity = 2;

    /// <summary>
    /// Serves the dish on a place to the least patient customer who wants it, or to the one on the seat <paramref name="index"/>.
    /// <paramref name="TargetTrans"/> becomes the icon that the dish went to; it stays null when nobody took it.
    /// </summary>
    public bool AfterPassedCustomer(DmProductContainer? TargetContainer, ref SceneObject? TargetTrans, bool IsAutoServer, SceneObject? elasticTran, int index, bool needPlayTapAnimation)
    {
        if (TargetContainer == null)
            return false;
        var dish = TargetContainer.GetIngredientGroupID();
        // An index of -1 leaves the choice to customer satisfaction; any other value names the
        // seat.
        var customer = index == -1
            ? CusManager.GetDemandCustomerBySatisfaction(dish, DemandType.Normal)
            : CusManager.GetDemandCustomerByIndex(dish, index, DemandType.Normal);
        if (customer == null || !customer.IsShowMenu)
        {
            if (!IsAutoServer && needPlayTapAnimation)
                PlayElasticAnimation(elasticTran ?? TargetContainer.GetIngredientGroup());
            // True does not mean that the dish was served, for only a missing container gives
            // false. Callers have to look at TargetTrans to see whether someone took it.
            return true;
        }

        offerDishNum++;
        // Automatic serving leaves the dish on its place until IsShowMenuOver is set, whereas a
        // tap by the player serves at once.
        if (IsAutoServer && !customer.IsShowMenuOver)
            return true;
        // HandOver searches for a demand that is still open, so it has to come before BookSale
        // changes the status of that demand.
        HandOver(TargetContainer, customer, dish, ref TargetTrans);
        BookSale(customer, dish, TargetTrans);
        return true;
    }

    /// <summary>All that a dish earns once it is on its way to a customer.</summary>
    protected void BookSale(Customer customer, int dish, SceneObject? icon)
    {
        // ReportSale raises CurProductCount and CountDrinks shows it; the other way round the
        // target would lag one dish behind.
        ReportSale(dish);
        CountDrinks(dish, icon);

        // One call from here to the end: the customer answers only once that all is served.
        customer.ChangeDemandStatus(dish, true);
        CalPrice(dish);
        CDManager.ExtraHandle<ComboInfoTable>().Active(0, false);
        if (customer.IsAllDemandOK())
            SayGoodbye(customer);
        // Stands after price, combo and tip, so that the target shows the totals with this sale in
        // them.
        ShowEarned();
        if (icon is not null)
            ComboAnimationHandle(icon);
    }

    static void HandOver(DmProductContainer place, Customer customer, int dish, ref SceneObject? icon)
    {
        var wanted = customer.DemandList.FindIndex(demand => demand.DemandProductID == dish && !demand.IsOK);
        // With no open demand for the dish the place keeps its plate and icon stays as it was.
        if (wanted < 0)
            return;
        // A menu may have fewer icons than the customer has demands: with two icons, the demand at
        // index 2 flies to the menu itself.
        icon = wanted < customer.Menu.Count ? customer.Menu[wanted] : customer.Menu;

        // In this order, or the place would destroy the plate in flight.
        if (place.IngredientGroup.Live() is { } plate)
        {
            plate.IsCanPresent = true;
            plate.PresentProductToCusAnim(icon);
        }
        place.DestroyCurrentProduct(false);
    }

    void ReportSale(int dish)
    {
        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_SaledFoods, dish, 1);
        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_SaledDishes, 0, 1);
        var group = CDManager.Data<DishInfoTable>().GetDishgroup(dish);
        // Shop and group are packed into one key, so shop 3 and group 2 give 3002. It goes out
        // under the same event as the plain dish id above.
        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_SaledFoods, group + (GameModeBase.ShopType * 1000), 1);
        PlayerLevelData.CurProductCount++;
        if (group != DishInfoTable.DrinkType)
            return;
        PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_SaledDishes, group, 1);
        DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_OrangeJuice, 1);
    }

    void CountDrinks(int dish, SceneObject? icon)
    {
        if (GameModeBase.CurActivityType == drinkActivity)
        {
            var isDrink = CDManager.Data<DishInfoTable>().GetDishgroup(dish) == DishInfoTable.DrinkType;
            // Counts drinks sold in a row. With DemandComboMakeFurit at 3, the third drink raises
            // CurFurintCount by one and the run starts again at 0; a dish that is no drink also
            // sets it back to 0.
            GameInstance.sUninterruptDrinkCount = isDrink ? GameInstance.sUninterruptDrinkCount + 1 : 0;
            if (isDrink && GameInstance.sUninterruptDrinkCount == GameModeBase.DemandComboMakeFurit)
            {
                GameInstance.sUninterruptDrinkCount = 0;
                ShowTarget(++PlayerLevelData.CurFurintCount);
                PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_Activity, 14, 1);
                if (icon is not null)
                    DrinkAnimationHandle(icon);
            }
        }
        if (GameModeBase.DemandProduct != 0)
            ShowTarget(PlayerLevelData.CurProductCount);
    }

    static void ShowTarget(int reached) => TargetLodingPanel.InScene?.WillChangeCurrentTarget(reached);

    /// <summary>The order is complete: tip, like and hearts, then goodbye.</summary>
    void SayGoodbye(Customer customer)
    {
        offerCustomerNum++;
        customer.CalTips();
        if (customer.IsGetGood)
        {
            // Likes are counted on every level, but the daily task and the target hear of them
            // only where the level demands likes.
            PlayerLevelData.CurGoodCount++;
            PlayerRuntimeData.OnEventHandler(EAchievementEventType.EAET_GetLikes, 0, 1);
            if (GameModeBase.DemandGood != 0)
            {
                DailyTaskManager.Instance.CheckDailyTask(EDailyTaskType.EDTT_GetGoodTimes, 1);
                ShowTarget(PlayerLevelData.CurGoodCount);
            }
        }
        PlayerLevelData.CurRainbowHeartCount += customer.GetRainbowHeartScore();
        if (GameModeBase.DemandRainbowHeart != 0)
            ShowTarget(PlayerLevelData.CurRainbowHeartCount);
        customer.WaitLeave(ECustomerLeaveReason.CLR_DemandOK);
    }

    static void ShowEarned()
    {
        if (GameModeBase.DemandGold != 0)
            ShowTarget(PlayerLevelData.GetGameSceneTotalGolds());
        if (GameModeBase.DemandComboGolds != 0)
            ShowTarget(PlayerLevelData.GetGameSceneComboGolds());
    }

    /// <summary>Books the gold of a dish and tells it.</summary>
    public int CalPrice(int productId)
    {
        var price = CDManager.Data<DishInfoTable>().GetDishPrice(PlayerRuntimeData.LevelRegion, productId);
        if (PropManager.IsUseDoubleGolds)
            price *= 2;
        // Booked after doubling, so a dish of 40 adds 80 with double gold, and the caller gets the
        // same 80 back.
        PlayerLevelData.CurEarnGolds += price;
        return price;
    }

    public bool CheckCanServeToCustomer(DmProductContainer TargetContainer) => CheckCanServeToCustomer(TargetContainer.GetIngredientGroupID());

    /// <summary>
    /// Finding a customer is not enough: the dish must also be among the demands not yet met, so
    /// one already served to that customer does not count.
    /// </summary>
    public bool CheckCanServeToCustomer(int ProductID) =>
        CusManager.GetDemandCustomerBySatisfaction(ProductID, DemandType.Normal) is { } customer
        && customer.DemandList.Exists(demand => demand.DemandProductID == ProductID && !demand.IsOK);

    // Food lost by steps of a kitchen's own

    public void SpecialCookDestoryProduct(SceneObject targetTrans)
    {
        World.First<TrashBinContrl>()?.ChangeTrashBinSkin();
        // While IsCanTrash is set, waste does not add to the abandoned count. The panel is told
        // the place in either case, as a position here and as the object itself for burned food.
        if (!PropManager.IsCanTrash)
            PlayerLevelData.CurAbandonCount++;
        if (UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel") is { } reason)
            reason.AbandonPos = targetTrans.Position;
    }

    public void SepecialCookBurnedProduct(SceneObject targetTrans)
    {
        PlayerLevelData.CurBurnedCount++;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FoodBurned, null, targetTrans, null, null);
        if (UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel") is { } reason)
            reason.IngredientTarget = targetTrans;
    }
}
