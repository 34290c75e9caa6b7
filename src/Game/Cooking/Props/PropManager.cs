using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>The player's boosters and all that is handed out with them; in a level, what they are doing just now.</summary>
public static partial class PropManager
{
    public delegate void UsePropDelegate();
    public delegate void CustomPropDelegate(int itemID);

    // Made on first use: the handlers change, and a new game must not inherit their state and listeners.
    static Dictionary<string, PropEffectDefine.IPropEffectHandler> dicPropEffectHandler => field ??= new()
    {
        [nameof(PropEffectDefine.PropEffectType.Satisfaction_All_Double)] = new PropEffectForSatAllBou(),
    };

    public static LevelInfo? LevelInfo;   // about to be played

    // What works in this level
    public static bool IsUseDoubleGolds;
    public static bool IsUseRevertAllCustomerSatisfaction;
    public static bool IsUseRevertCustomerMinSatisfaction;
    public static bool IsUseNoBurn;
    public static bool IsUseCutDownCookTime;
    public static bool IsUseFreezeCombo;
    public static bool IsUseDelayCurCustomers;
    public static bool IsUseInfiniteProp;
    public static bool IsUseAddCustomerNum;
    public static bool IsUseAutoServer;
    public static bool IsUseOnlyDrink;
    public static bool IsUseAddTime;
    public static bool IsUseSuperHeart;   // unlimited energy; goes on after the level
    public static bool IsUseAddMoreChance;
    public static bool IsUseTip;
    public static bool IsCanTrash;

    public static bool UseEnabled = true;
    public static Action<int>? PropChangeCb;   // the level's booster bar: how many came, -1 for one used
    public static int sConvertBuyItemID;   // just bought in the level; its button counts up

    public static event UsePropDelegate? IsUsingProp_CookTime;
    public static event UsePropDelegate? IsUsingProp_NoBurn;
    public static event UsePropDelegate? IsUsingProp_AddMoreVistors;
    public static event UsePropDelegate? IsUsingProp_FreezeCombo;
    public static event UsePropDelegate? IsUsingProp_VezSkin;
    public static event CustomPropDelegate? CurrencyCustomDelegate;

    static BoosterInfoTable Boosters => CDManager.Data<BoosterInfoTable>();
    static List<PropInfoNode>? Owned => PlayerRuntimeData.SaveDataRef?.PropInfos?.PropInfoNodes;

    /// <summary>The level is over: nothing works any more, but for unlimited energy.</summary>
    public static void Init()
    {
        IsUseDoubleGolds = false;
        IsUseRevertAllCustomerSatisfaction = false;
        IsUseRevertCustomerMinSatisfaction = false;
        IsUseNoBurn = false;
        IsUseCutDownCookTime = false;
        IsUseFreezeCombo = false;
        IsUseDelayCurCustomers = false;
        IsUseAddCustomerNum = false;
        IsUseAutoServer = false;
        IsUseOnlyDrink = false;
        IsUseAddTime = false;
        IsUseAddMoreChance = false;
        IsUseTip = false;
        SetPropEffecReset();
    }

    // Listeners
    public static void UseCutDownCookTime() => IsUsingProp_CookTime?.Invoke();
    public static void UseNoBurn() => IsUsingProp_NoBurn?.Invoke();
    public static void UseFreezeCombo() => IsUsingProp_FreezeCombo?.Invoke();
    public static void AddCurrencyCustomDelegate(CustomPropDelegate handler) => CurrencyCustomDelegate += handler;
    public static void RemoveCurrencyCustomDelegate(CustomPropDelegate handler) => CurrencyCustomDelegate -= handler;
    public static void ReFreshCurrencyByItemID(int itemID) => CurrencyCustomDelegate?.Invoke(itemID);

    public static void ClearAllUsePropDelegate()
    {
        IsUsingProp_NoBurn = null;
        IsUsingProp_CookTime = null;
        IsUsingProp_AddMoreVistors = null;
        IsUsingProp_FreezeCombo = null;
    }

    public static void EnableUse() => UseEnabled = true;
    public static void DisableUse() => UseEnabled = false;

    // How many
    public static int GetPropCount(int PropID) => PropID == (int)EProp.EP_PropDiamonds
        ? Math.Max(0, PlayerRuntimeData.PlayerDiamons())
        : Find(PropID)?.Count ?? 0;

    public static bool HaveProp(int PropID) => GetPropCount(PropID) > 0;
    public static bool CheckEnoughCost(int PropID, int costValue) => GetPropCount(PropID) >= costValue;
    public static List<int> GetPropByType(int PropType) => Owned?.FindAll(prop => Boosters.GetType(prop.ID) == PropType).ConvertAll(prop => prop.ID) ?? [];

    /// <summary>Owns something that saves a level that is lost.</summary>
    public static bool CheckPlayerHaveReTryProp() => Owned?.Exists(prop =>
        prop.Count > 0 && Boosters.GetEffect(prop.ID) is { } effect && (effect.addMoreVistors > 0 || effect.addTime > 0 || effect.addMorechance > 0)) == true;

    static PropInfoNode? Find(int propId) => Owned?.Find(prop => prop.ID == propId);

    public static void CleanPropByID(int ID)
    {
        if (Owned?.FindLast(prop => prop.ID == ID) is not { } prop)
            return;
        prop.Count = 0;
        PlayerRuntimeData.Save();
    }

    public static void ClearAllProps()
    {
        Owned?.ForEach(prop => prop.Count = 0);
        PlayerRuntimeData.Save();
    }
}
