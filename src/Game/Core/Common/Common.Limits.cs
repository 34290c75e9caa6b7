using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.CommonDefine;

/// <summary>Limits that depend on what the player owns or does.</summary>
public static partial class Common
{
    const float TaughtComboSeconds = 200;
    const int FrozenComboTimes = 3;

    public static int GetPlayerMaxEnergy() => BattlePassActivity.Instance.CheckActivatedMaxEnergy() ? PlayerUPMaxEnergy : PlayerMaxEnergy;

    /// <summary>How long a combo waits for the next dish.</summary>
    public static float GetComboDelayTime()
    {
        if (IsTutorialCombo && BeginnerGuideManager.IsTutorialOpening)
            return TaughtComboSeconds;
        var seconds = CDManager.Data<CityInfoTable>().GetRestaurantComboTime();
        return PropManager.IsUseFreezeCombo ? seconds * FrozenComboTimes : seconds;
    }

    /// <summary>Names of the animated gift boxes; {0} takes a number.</summary>
    public static class GiftBoxAnimObjName
    {
        public const string General = "GiftBoxAnim_General";
        public const string Activity = "GiftBoxAnim_Activity_{0}";
        public const string BattlePass = "GiftBoxAnim_BattlePass_{0}";
        public const string DuvedeDeviv = "GiftBoxAnim_DuvedeDeviv";
        public const string AdsGiftBox = "GiftBoxAnim_AdsGiftBox";
        public const string Challenge = "GiftBoxAnim_Challenge";
        public const string PuzzleActivity = "GiftBoxAnim_PuzzleActivityBox_{0}";
    }
}
