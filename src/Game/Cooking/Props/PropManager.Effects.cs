/*
 * Reaches the effect handlers in dicPropEffectHandler and tells whether a booster is already at
 * work. GetPropStatus looks up the booster's effect and answers from the matching flag or, for
 * delayCurCustomers, from its handler. The first matching case decides, so their order matters
 * when an effect has several fields set. Diamonds, gold and extra lives always count as working,
 * freezeCurCustomers never does.
 */
using Effect = Tobrellan.Game.ConfigureTable.Effect;

namespace Tobrellan.Game;

// Effects with an object of their own, and what works of a booster just now.
public static partial class PropManager
{
    /// <summary>
    /// Null means either that no handler is registered or that it is not a T.
    /// </summary>
    public static T? GetPropEffectHandle<T>(PropEffectDefine.PropEffectType type) where T : class => Handler(type) as T;
    public static bool GetPropEffecStatus(PropEffectDefine.PropEffectType type) => Handler(type)?.Status == true;
    public static void SetPropEffecReset(PropEffectDefine.PropEffectType type) => Handler(type)?.Reset();

    public static void SetPropEffecReset()
    {
        foreach (var handler in dicPropEffectHandler.Values)
            handler.Reset();
    }

    public static void SetPropEffectInvoke(Effect value, int count)
    {
        // Each handler receives every effect and must pick out its own: PropEffectForSatAllBou
        // switches on only if delayCurCustomers is not 0, and 100 there gives a rate of 100 / 200
        // = 0.5.
        foreach (var handler in dicPropEffectHandler.Values)
            handler.Invoke(value, count);
    }

    public static void SetPropEffectInvoke(int propID, int count) { }

    static PropEffectDefine.IPropEffectHandler? Handler(PropEffectDefine.PropEffectType type)
    {
        // The key is the member's name, not its number, so a handler must be registered under
        // exactly that name.
        if (dicPropEffectHandler.TryGetValue(type.ToString(), out var handler))
            return handler;
        Log.Error($"No such effect of a booster: {type}");
        return null;
    }

    /// <summary>The booster works already. Asking changes nothing.</summary>
    public static bool GetPropStatus(int PropID) => Boosters.GetEffect(PropID) switch
    {
        null => false,
        { addDiamond: true } or { addGold: true } or { addMoreLife: > 0 } => true,
        { addMoreTips: > 0 } => IsUseTip,
        { addMoreVistors: > 0 } => IsUseAddCustomerNum,
        { addTime: > 0 } => IsUseAddTime,
        { addMorechance: > 0 } => IsUseAddMoreChance,
        { autoServer: > 0 } => IsUseAutoServer,
        { doubleGolds: true } => IsUseDoubleGolds,
        { freezeCurCustomers: > 0 } => false,
        { immortality: > 0 } => IsUseSuperHeart,
        { instantCook: true } => IsUseCutDownCookTime,
        { noBurn: true } => IsUseNoBurn,
        { onlyDrinks: >= 1 } => IsUseOnlyDrink,
        { recoverCurCustomers: true } => IsUseRevertAllCustomerSatisfaction,
        { recoverMinCustomer: true } => IsUseRevertCustomerMinSatisfaction,
        { freezeCombo: true } => IsUseFreezeCombo,
        { delayCurCustomers: > 0 } => GetPropEffecStatus(PropEffectDefine.PropEffectType.Satisfaction_All_Double),
        _ => false,
    };
}
