/*
 * Checks that a dish costs the sum of its ingredients at the player's upgrade levels, first in the
 * table and then in gold earned by a bot that plays a level.
 */
using Tobrellan.Dev;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Level;

namespace Tobrellan.Tests.Game.Config;

public class DishPriceTests : LevelTest
{
    [Test]
    public void GuestsPayWhatIsOnThePlateAtThePlayersLevels([Values] bool upgraded)
    {
        using var run = Enter(Bakery);
        const int batter = 1, glaze = 4, sprinkles = 5, partyCupcake = 6010106;
        // gold is indexed by upgrade level from 0, and only the batter is ever upgraded.
        int Gold(int food) => CDManager.Data<IngredientInfoTable>().IngredientInfo.Find(row => row.region == 1 && row.num == food)!.gold[upgraded && food == batter ? 1 : 0];
        var before = CDManager.Data<DishInfoTable>().GetDishPrice(1, partyCupcake);
        if (upgraded)
            PlayerRuntimeData.PlayerUpgradeIngredient(1, batter);
        // The comparison reads (price > before) == upgraded: dearer after an upgrade, not dearer
        // without one.
        Assert.That(CDManager.Data<DishInfoTable>().GetDishPrice(1, partyCupcake),
            Is.EqualTo(Gold(batter) + Gold(glaze) + Gold(sprinkles)).And.Matches<int>(price => price > before == upgraded));

        // The first guests want nothing but batter.
        var bot = new LevelBot(run, 1, 1);
        // Stops at the first product served, or after 60 seconds.
        for (var seconds = 0; seconds < 60 && PlayerLevelData.CurProductCount == 0; seconds++)
            bot.Play(1);
        Assert.That(PlayerLevelData.CurEarnGolds, Is.Positive.And.EqualTo(PlayerLevelData.CurProductCount * Gold(batter)));
    }
}
