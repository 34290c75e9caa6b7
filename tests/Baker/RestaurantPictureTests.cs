using SkiaSharp;
using Tobrellan.Baker;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Baker;

/// <summary>The pictures that follow from a restaurant's folder.</summary>
public class RestaurantPictureTests : EngineTest
{
    const string red = "#C04020", green = "#20C040", blue = "#2040C0", paint = "#F0523E", trim = "#C2CBDA", cloth = "#FBE3DC";

    static SmallContent ModelAndHeir(string heirsLooks) => new(
        ("art/ramps.json", $$"""{"paint": ["{{paint}}"], "trim": ["{{trim}}"], "mat": ["{{cloth}}"], "honey": ["{{red}}"], "plum": ["{{green}}"], "sea": ["{{blue}}"]}"""),
        ("art/cooking.json", """{"burnt": [1, "#000000", 1], "dough-raw": [1, "#FFFFFF", 9]}"""),
        ("art/food/bun.svg", red), ("art/food/bun-raw.svg", blue), ("art/food/parcel.svg", red), ("art/food/dish.svg", trim), ("art/food/supply-bun.svg", red),
        ("art/mats/plain.svg", cloth), ("art/plate/bowl-wide.svg", red), ("art/plate/bowl-wide-front.svg", red),
        ("restaurants/001-model/art/stove.svg", paint),
        ("restaurants/001-model/looks.json", """{"kitchen": {"paint": "sea", "mats": [["honey", 0, -400, 300, 200, "plain"], ["sea", 0, -700, 300, 200, "plain"]]}}"""),
        ("restaurants/001-model/kitchen.xml", """
            <kitchen region="1" class="GrilledSausageGameLogicManager" form="early">
              <row name="1.pans" device="1" look="stove" at="0 -200" />
              <row name="1.plates" device="2" look="dish" at="0 -400" />
              <row name="IngredientSlots" kind="slot" at="0 -700" />
              <food n="1" look="bun" to="1.pans" />
            </kitchen>
            """),
        ("restaurants/702-heir/art/bun.svg", green),
        ("restaurants/702-heir/looks.json", heirsLooks),
        ("restaurants/702-heir/kitchen.xml", """<kitchen region="702" like="1" class="GrilledSausageGameLogicManager" />"""));

    [TestCase("1/stove", blue)]
    [TestCase("1/dish_3", green)]
    [TestCase("1/bun-raw", blue)]
    [TestCase("1/bun-burnt", "#000000")]
    [TestCase("702/stove", blue)]
    [TestCase("702/dish_2", red)]
    [TestCase("702/bun", green)]
    [TestCase("702/bun-raw", "#FFFFFF")]   // the pantry's is that of another bun
    public void NamesAreLookedUpInRestaurantModelAndPantry(string picture, string colour)
    {
        using var content = ModelAndHeir("{}");
        content.Open();
        AssertColour(picture, colour);
    }

    [Test]
    public void AnHeirLaysTheMatsOfItsModelInItsOwnColours()
    {
        using var content = ModelAndHeir("""{"kitchen": {"dyes": ["plum"]}}""");
        content.Open();
        AssertColour("1/mat-1", red);
        AssertColour("702/mat-1", green);
        AssertColour("702/mat-2", green);
    }

    static void AssertColour(string picture, string colour)
    {
        var (seen, meant) = (SmallContent.ColourOf("kitchens/" + picture), SKColor.Parse(colour));
        Assert.That(new int[] { seen.Red, seen.Green, seen.Blue }, Is.EqualTo(new int[] { meant.Red, meant.Green, meant.Blue }).Within(8));
    }

    [TestCase("""{"stove": {"front": "lid"}}""", "looks.json(2): there is no drawing \"lid\" for stove")]
    [TestCase("""{"stove": {"moves": "waltz"}}""", "looks.json(2): there are no clips \"waltz\" for stove")]
    [TestCase("""{"stove": {"clock": 3}}""", "looks.json(2): \"clock\" of stove should be [x, y]")]
    public void AnHeirsMistakeIsToldInItsOwnFile(string looks, string fault)
    {
        using var content = ModelAndHeir(looks.Insert(1, "\n"));
        Assert.That(Bakery.Check(content.Options).Select(found => found.ToString()).Distinct(), Is.EqualTo(["content/restaurants/702-heir/" + fault]));
    }
}
