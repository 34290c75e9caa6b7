using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Level;

public class KitchenFileTests : GameTest
{
    const string bakery = """
        <kitchen region="1" class="CupCakeGameLogicManager" form="early" room="paris">
          <row name="1.pans" device="1" places="2" look="oven" at="0 0" />
          <row name="1.plates" device="2" look="plate" at="0 -100" />
          <row name="Slots" kind="slot" places="2" at="0 -200" />
          {0}
        </kitchen>
        """;

    static KitchenFile Read(string lines) => KitchenFile.Parse(bakery.Replace("{0}", lines), "kitchens/1.xml");

    [TestCase("<shelf />", "shelf")]
    [TestCase("<food n=\"1\" collor=\"red\" />", "collor")]
    [TestCase("<food n=\"one\" />", "one")]
    [TestCase("<food n=\"1\" to=\"9.pans\" />", "9.pans")]
    [TestCase("<food n=\"1\" do=\"Jump\" />", "Jump")]
    public void AMistakeIsOneErrorWithItsLine(string line, string word)
    {
        var errors = Read(line).Errors;
        Assert.That(errors, Has.Count.EqualTo(1));
        Assert.That(errors[0], Does.StartWith("content/kitchens/1.xml(5)").And.Contain(word));
    }

    [Test]
    public void ToppingsWaitForWhatTheyLieOn()
    {
        var file = Read("""<food n="1" to="1.pans" /><food n="2" /><food n="3" has="2" /><food n="4" not="2" />""");
        Assert.That(file.Errors, Is.Empty);
        Assert.That(file.InOrder([3, 1, 2]), Is.EqualTo(new[] { 1, 2, 3 }));
        Assert.That((file.InOrder([1, 3]), file.InOrder([1, 2, 4])), Is.EqualTo(((List<int>?)null, (List<int>?)null)));
    }
}
