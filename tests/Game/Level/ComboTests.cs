/*
 * Serves dishes to a new ComboInfoTable and keeps its notices as short texts in one list, so a
 * test compares both what was told and in which order. Serve leaves 30 frames between dishes,
 * which keeps a combo alive, while a wait of 600 frames lets it run out.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Tests.Game.Level;

public class ComboTests : GameTest
{
    ComboInfoTable combo = null!;
    readonly List<string> told = [];

    [SetUp]
    public void Listen()
    {
        ShareTables();
        told.Clear();
        combo = new()
        {
            NoticeUpdateComboGolds = length => told.Add($"gold {length}"),
            NoticeMaxCombo = () => told.Add("full"),
            NoticeComboScore = length => told.Add($"score {length}"),
        };
    }

    void Serve(int dishes)
    {
        for (var dish = 0; dish < dishes; dish++)
        {
            combo.Active(0, false);
            Frames(30);
        }
    }

    /// <summary>
    /// Gold is told from the third dish on, so two dishes tell nothing. The eighth fills the combo,
    /// and a ninth adds no notice.
    /// </summary>
    [TestCase(2, "")]
    [TestCase(4, "gold 3, gold 4, score 4")]
    [TestCase(8, "gold 3, gold 4, gold 5, gold 6, gold 7, full, score 8, gold 8")]
    [TestCase(9, "gold 3, gold 4, gold 5, gold 6, gold 7, full, score 8, gold 8")]
    public void DishesInTimeMakeACombo(int dishes, string expected)
    {
        Serve(dishes);
        Frames(60 * 10);
        combo.SettlementCombo();
        Assert.That(string.Join(", ", told), Is.EqualTo(expected));
    }

    [Test]
    public void ALateDishStartsAnew()
    {
        Serve(2);
        Frames(60 * 10);
        combo.SettlementCombo();
        Serve(2);
        Assert.That(told, Is.Empty);
    }

    [Test]
    public void ItWaitsWhileTheLevelDoes()
    {
        Serve(2);
        Frames(60 * 10);
        // The deadline moves by as much time as has just passed, so the next dish still counts as
        // the third.
        ComboInfoTable.MoveDeadline(10);
        Serve(1);
        Assert.That(told, Is.EqualTo(new[] { "gold 3" }));
    }
}
