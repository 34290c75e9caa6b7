using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The order: what is still wanted, and what its end brings in.
public partial class Customer
{
    const float alwaysHide = 10_000_000;

    public bool IsCanGetPrice;   // the order was found complete
    public int Tip;
    public float SpecialCustomerTime;
    public bool DemandIsHide;
    public List<SceneObject> EmptyPlateList = [];   // stand in for hidden dishes
    public bool startHideDemand = true;

    public bool HaveDemand(int ProductID, DemandType Type)
    {
        foreach (var demand in DemandList)
            if (demand.DemandProductID == ProductID && demand.Type == Type && !demand.IsOK)
                return true;
        return false;
    }

    /// <summary>Whether these dishes are the whole order of this type, each for a demand of its own.</summary>
    public bool HaveDemand(List<int> ProductIDs, out List<int> Indexs, DemandType Type)
    {
        List<int> taken = Indexs = [];
        foreach (var dish in ProductIDs)
        {
            var place = DemandList.FindIndex(demand => demand.DemandProductID == dish && demand.Type == Type && !demand.IsOK && !taken.Contains(DemandList.IndexOf(demand)));
            if (place >= 0)
                taken.Add(place);
        }
        return taken.Count == ProductIDs.Count && ProductIDs.Count == DemandList.Count(demand => demand.Type == Type);
    }

    /// <summary>A served dish brings back patience while others are still to come.</summary>
    public void ChangeDemandStatus(int ProductID, bool IsOK) =>
        Mark(DemandList.FindIndex(demand => demand.DemandProductID == ProductID && demand.IsOK != IsOK), IsOK);

    public void ChangeVIPCustomerDemandStatus(int index, bool IsOK)
    {
        if (index >= 0 && index < DemandList.Count && DemandList[index].IsOK != IsOK)
            Mark(index, IsOK);
    }

    void Mark(int index, bool isOK)
    {
        if (index < 0)
            return;
        IsPassingProduct = false;
        DemandList[index].IsOK = isOK;
        ShowFace(2);
        if (DemandList.Exists(demand => !demand.IsOK))
            ChangeSatisfaction(SatisfactionRenewRate, true, false);
    }

    /// <summary>True once a visit: whoever hears it has to pay and say goodbye.</summary>
    public bool IsAllDemandOK()
    {
        if (IsCanGetPrice)
            return false;
        foreach (var demand in DemandList)
            if (!demand.IsOK)
                return false;
        return IsCanGetPrice = true;
    }

    public int GetTowerFoodCount() => DemandList.Count(demand => demand.Type == DemandType.Special_Tower);

    // Tip, like, hearts

    public float CheckTipInCrease() => IsSpecialCustomer && CustomerEffect is { } effect ? effect.tipIncrease * 0.1f : 0;

    public void CalTips()
    {
        if (!IsGetGood || !GameModeBase.IsTips)
            return;
        var dishes = CDManager.Data<DishInfoTable>();
        var sum = DemandList.Sum(demand => dishes.GetDishPrice(PlayerRuntimeData.LevelRegion, demand.DemandProductID));
        var increase = CheckTipInCrease();
        var share = Satisfaction / MaxSatisfaction;
        Tip = 0;
        if (share >= goodFrom)
        {
            var tip = GameModeBase.LevelController!.TipsRate * share * sum;
            Tip = (int)MathF.Round(increase > 0 ? increase * tip : tip);
            if (increase > 0)
                Log.Info($"Generous guest: a tip of {Tip} instead of {MathF.Round(tip)}");
            VoiceManager.PlayPay(true);
        }

        // A special customer's tip takes no charge of the prop.
        if (increase <= 0 && CusManager.DoubleTipNum > 0)
        {
            Tip *= 2;
            CusManager.DoubleTipNum--;
            UIManager.GetPanelByName<InteractionPanel>("InteractionPanel")?.ChangeTipBtnStatus(CusManager.DoubleTipNum);
        }
        PlayerLevelData.CurTip += Tip;
    }

    // Forgetful customers hide their order again and again

    void ShowOrderAgain()
    {
        SpecialCustomerTime = 0;
        DemandIsHide = false;
        EmptyPlateList = [];
        startHideDemand = true;
    }

    void CustomerHideDemand(float delta)
    {
        if (!IsSpecialCustomer || CustomerEffect?.hideDishes is not { Count: > 0 } seconds)
            return;
        SpecialCustomerTime = startHideDemand ? alwaysHide : SpecialCustomerTime + delta;
        startHideDemand = false;
        if (SpecialCustomerTime <= (DemandIsHide && seconds.Count > 1 ? seconds[1] : seconds[0]))
            return;
        SetDemandHideState(!DemandIsHide, 2);
        SpecialCustomerTime = 0;
    }
}
