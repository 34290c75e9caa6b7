/*
 * Plays one visit to the hall during festival 1 and checks the saved skins on the way. The steps
 * build on each other: the save is prepared before the hall is entered, the sofa is bought, and
 * the piano then tries on another look. The checks read ActivityYachtData, so they test what was
 * saved and not what is drawn.
 */
namespace Tobrellan.Game;

/// <summary>At Valentine the eighth decoration is bought, another one is tried on, and the whole hall is previewed.</summary>
public sealed class HallStage : Stage
{
    const int Valentine = 1, Sofa = 8, Piano = 6, Roses = 101902;

    static ActivityHomeManager Hall => ActivityHomeManager.instance!;

    protected override void Play()
    {
        Step("come in with seven decorations", () =>
        {
            PlayerStand.Start(Run, Language, 25);
            HallStand.BeginFestival(0);
            // Decorate works for the festival that is running, so each call must follow its own
            // BeginFestival.
            HallStand.Decorate(16);
            HallStand.BeginFestival(Valentine);
            HallStand.Decorate(7);
            PropManager.AddProp(Roses, 400, false);
            HallStand.Enter(Run);
            HallStand.CloseShop(Run);
        });
        Step("look at the sofa", () =>
        {
            Hall.ShowSkinBuyNode(Sofa, Valentine, isGuide: false);
            Seconds(1.2);
        });
        Step("buy it", () =>
        {
            Run.Tap("ChangeDecorationNode/ConfirmBtn");
            Seconds(2.9);
        });
        Expect("the sofa's decoration", () => ActivityYachtData.GetItemUseSkinIndexByID(Sofa), Valentine);
        Step("take the gift", () =>
        {
            Seconds(3);
            RewardsStand.TapAway(Run);
            Seconds(4);
            HallStand.CloseShop(Run);
        });
        Step("try Christmas on the piano", () =>
        {
            Hall.ShowSkinChangeNode(Piano);
            Seconds(1);
            Run.Tap("ChangeDecorationNode/Change/Content/Festival_0");
            Seconds(1);
        });
        Step("leave it, and see all of it", () =>
        {
            Run.Tap("ChangeDecorationNode/CancelBtn");
            Hall.PreviewEventDecotation(isGuide: false);
            Seconds(1.2);
        });
        // Trying Festival_0 on and leaving by CancelBtn must not reach the save, and neither must
        // the preview.
        Expect("the piano's decoration", () => ActivityYachtData.GetItemUseSkinIndexByID(Piano), Valentine);
    }
}
