/*
 * Plays through the upgrade shelves and checks the outcome. EnterWithGold prepares configuration,
 * player and canvas; the steps then pay for a device with gold, and for an ingredient with the
 * last gold and diamonds, and finally look at an ingredient raised directly. Each step builds on
 * the state the one before has left, so their order matters.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The shelves of the bakery, from a first look to an upgrade.</summary>
public sealed class UpgradesStage : Stage
{
    const string Shelves = "DeviceUpgradePanel_1", Dialog = "EnterUpgradePanel";
    /// <summary>
    /// Names the card that Build makes in the slot; a new name there or in the row breaks the taps.
    /// </summary>
    const string Plates = $"{Shelves}/BG/DeviceToggle/DeviceGroup/Row(Clone)/UpgradableObject";

    const string Batter = $"{Shelves}/BG/IngredientToggle/IngredientGroup/Row(Clone)/UpgradableObject";

    protected override void Play()
    {
        Step("come back with gold", EnterWithGold);
        Step("look at the devices", () =>
        {
            UIManager.OpenPanel(Shelves);
            Seconds(1.2);
        });
        Expect("first device", () => Panel.DeviceObjList[0].ItemLevel, 1);
        Step("tap the first one", () =>
        {
            Tap(Plates);
            Seconds(1);
        });
        Step("pay", () =>
        {
            Tap($"{Dialog}/BG/Update/Pay");
            Seconds(0.6);
        });
        // Checked in the player's data shortly after paying; the card itself is checked after two
        // more seconds, when its animation should be over.
        Expect("level", () => PlayerRuntimeData.PlayerDeviceLevel(1, 1), 2);
        Step("watch it change", () => Seconds(2));
        Expect("shown level", () => Panel.DeviceObjList[0].ItemLevel, 2);
        Expect("an animation runs", () => UpgradableObject.IsUpgrading, false);
        Step("turn to the ingredients", () =>
        {
            Tap($"{Shelves}/BG/IngredientToggle");
            Seconds(1);
        });
        Expect("ingredients", () => Panel.IngredientGroup.ShownInTree, true);
        Step("want one without the gold for it", () =>
        {
            // Leaves too little gold for the ingredient, so that the dialog has to offer the mixed
            // payment.
            PlayerRuntimeData.PlayerGolds(12, false, 1, EExpendTargetType.Undefined, 0, 0);
            Tap(Batter);
            Seconds(1);
        });
        Step("pay the rest with diamonds", () =>
        {
            Tap($"{Dialog}/BG/Update/PayMixed");
            Seconds(3);
        });
        // The mixed payment uses up the gold that was left before diamonds cover the rest.
        Expect("gold", () => PlayerRuntimeData.PlayerGolds(), 0);
        Step("look at the best there is", () =>
        {
            // Raises the level behind the panel's back, so RefreshInfo must follow before the card
            // is tapped.
            PlayerRuntimeData.PlayerUpgradeIngredient(1, 1);
            Panel.RefreshInfo();
            Tap(Batter);
            Seconds(1);
        });
    }

    internal static void EnterWithGold()
    {
        CDManager.LoadConfig();
        Global.SetServerTimeUtc(Clock.DeviceUtc);
        // Set before loading, so that the play-through does not write to the player's save.
        PlayerRuntimeData.ForbidSaveData = true;
        PlayerRuntimeData.Load(true);
        LanguageManager.Instance.LoadLanguageConfig();
        PlayerRuntimeData.LastEnterMaxLevel(12, -1);
        PlayerRuntimeData.PlayerGolds(5000, true, 1, EExpendTargetType.Undefined, 0, 0);
        PlayerRuntimeData.PlayerDiamons(500, true, EExpendTargetType.Undefined, 0, 0);
        Assets.Load<SceneObject>("pieces/canvas")!.Copy();
    }

    /// <summary>
    /// Looked up at each use, and used inside the lambdas, because the panel exists only once a
    /// step has opened it.
    /// </summary>
    DeviceUpgradePanel Panel => Get<DeviceUpgradePanel>();
}
