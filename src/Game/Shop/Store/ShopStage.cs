/*
 * Plays a fixed walk through the shop and checks where it ends. Each step builds on the one
 * before: the purchase needs the question that the tap on pack3 brings up, and leaving the shop
 * leads to the panel that the next step closes. Press finds a button by its path and lets time
 * pass, so renaming a row or button breaks a step.
 */
namespace Tobrellan.Game;

/// <summary>A walk through the shop with the special offer and double diamonds, and one purchase.</summary>
public sealed class ShopStage : Stage
{
    const int AnHourOfDoubleDiamonds = 102701;

    protected override void Play()
    {
        Step("open the shop", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            PlayerRuntimeData.SetNoticeGiftEndTime(8 * 3600);
            Press("MenuPanel/RightPanel/ShopBtn");
        });
        Step("look at the boosters", () => Press("ShopPanel/BG/PropToggle"));
        Step("see more of them", () => Press("ShopPanel/BG/OnBtn"));
        Step("look at the diamonds", () => Press("ShopPanel/BG/DiamonToggle"));
        Step("ask for some", () => Press("DiamonScrollView/Viewport/Content/pack3/BuyBtn"));
        Step("buy them", () =>
        {
            StoreStand.Answer(Run);
            Seconds(1);
        });
        Step("begin double diamonds", () =>
        {
            Press("BuyResultDialog/BG/EnterBtn");
            PropManager.AddProp(AnHourOfDoubleDiamonds, 1, false);
            // The shop checks for double diamonds when it fills or a bundle is sold, so here it is
            // asked directly.
            Get<ShopPanel>().CheckDoubleDiamondState();
            Seconds(2);
        });
        Step("look at the bundles", () => Press("ShopPanel/BG/BundlesToggle"));
        Step("leave", () => Press("ShopPanel/BG/ExitButton"));
        Step("go on", () => Press("DoubleDiamondIntroducePanel/BG/CloseBtn"));
        Expect("the time that is left shows", () => UIManager.CheckPanelOpeningByName("DoubleDiamondPanel"), true);
    }

    void Press(string button)
    {
        Tap(button);
        // Longer than a page's entrance, whose last row settles after 0.42 + 0.1 + 1 = 1.52
        // seconds.
        Seconds(1.6);
    }
}
