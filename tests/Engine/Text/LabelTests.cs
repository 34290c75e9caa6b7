/*
 * Measures and draws labels with the real fonts: glyphs and fitting in each language, line breaks,
 * tags, outlines, glyph effects and memory use. Layout tests ask the label itself, through
 * CharPlace, CharsThatFit and the preferred sizes, and the Lines helper turns places into text
 * with a bar at each break. Drawing tests look for colours in a picture. Label sizes are in canvas
 * units, of which 100 make one unit in the picture.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Text;

public class LabelTests : TextTest
{
    [TestCase("zh-CN", "恭喜！您已解锁新餐厅，快去为顾客烹饪美食吧。")]
    [TestCase("en", "Congratulations! A new restaurant is open: cook for your guests.")]
    [TestCase("de", "Glückwunsch! Ein neues Restaurant ist geöffnet: süße Grüße aus der Küche.")]
    [TestCase("ru", "Поздравляем! Открыт новый ресторан: готовьте для гостей. Ещё 5 ₽")]
    [TestCase("ja", "おめでとう！新しいレストランがオープンしました。お客さまに料理を出しましょう。")]
    [TestCase("ko", "축하합니다! 새 레스토랑이 열렸습니다. 손님에게 요리를 대접하세요.")]
    [TestCase("fr", "Félicitations ! Un nouveau restaurant est ouvert : à vos œufs, à vos crêpes…")]
    [TestCase("zh-TW", "恭喜！您已解鎖新餐廳，快去為顧客烹飪美食吧。")]
    [TestCase("es", "¡Felicidades! ¿Listo para cocinar? Ya abrió el restaurante del señor Muñoz.")]
    [TestCase("pt", "Parabéns! Um novo restaurante abriu: é hora de cozinhar com o coração, João.")]
    [TestCase("it", "Complimenti! È aperto un nuovo ristorante: più piatti, più città, perché no?")]
    public void EachLanguageHasItsLettersAndFitsItsBox(string language, string text)
    {
        var warnings = new List<string>();
        void Keep(LogEntry entry) => warnings.Add(entry.Text);
        // Whatever is logged while the texts are laid out fails the test. The handler is a named
        // local function so that the same one can be taken off again.
        Log.Written += Keep;
        Fonts.Language = language;
        foreach (var font in new[] { "title", "text" })
        {
            var label = Put(text + " 😋", 700, 200, font);
            label.BestFit(20, 90);
            Assert.That(label.CharsThatFit, Is.EqualTo(label.Text.Length));
            // Below the limit of 90 the text was really shrunk, and from 35 up it stays well above
            // the smallest size allowed.
            Assert.That(label.FittedSize, Is.InRange(35, 89));
            for (var at = 0; at < text.Length; at++)
            {
                var place = label.CharPlace(at);
                // The box is 700 by 200 around its middle, so the edges lie at 350 and 100, with
                // half a unit for rounding. Only a space may hang over the right edge.
                Assert.That(place.X >= -350.5f && (place.X + place.Width <= 350.5f || text[at] == ' ') && place.Y >= -100.5f && place.Y + place.Height <= 100.5f, $"{text[at]} at {place}");
            }
            // On one line the text would be wider than the box, so it must have been wrapped.
            Assert.That(label.PreferredWidth, Is.GreaterThan(700));
        }
        Log.Written -= Keep;
        Assert.That(warnings, Is.Empty);
    }

    /// <summary>
    /// The bar marks where a new line begins; a space or newline stays at the end of the line
    /// before. At size 50, four full-width characters fill a width of 200. So the fourth 好 would
    /// still fit, but it moves down with the full stop that may not begin a line.
    /// </summary>
    [TestCase("Salt and pepper", 260, "Salt and |pepper")]
    [TestCase("Salt and\u00A0pepper", 280, "Salt |and\u00A0pepper")]
    [TestCase("Salt\nand", 260, "Salt\n|and")]
    [TestCase("好好好好。好", 200, "好好好|好。好", Description = "a full stop never begins a line")]
    [TestCase("「好」「好」", 200, "「好」|「好」")]
    [TestCase("😋😋😋😋", 200, "😋😋😋|😋", Description = "no character is cut in two")]
    [TestCase("맛있는 요리", 200, "맛있는 |요리")]
    [TestCase("看视频，打开幸运盒！", 420, "看视频，|打开幸运盒！", Description = "the last line begins with a phrase")]
    [TestCase("接下来只点饮料。", 320, "接下来只点|饮料。", Description = "no character is left alone")]
    [TestCase("得到400分", 200, "得到|400分")]
    public void LinesBreakWhereReadersExpectIt(string text, float width, string lines) =>
        Assert.That(Lines(Put(text, width)), Is.EqualTo(lines));

    /// <summary>
    /// Breaks follow phrases even where more would fit. スクランブル has no such place: four of its
    /// characters take 200 of the 220, and the other two go to the next line.
    /// </summary>
    [TestCase("ハートを頼む", 260, "ハートを|頼む")]
    [TestCase("毎日のギフト", 220, "毎日の|ギフト")]
    [TestCase("友達への贈り物", 320, "友達への|贈り物")]
    [TestCase("最後のお客さん", 220, "最後の|お客さん")]
    [TestCase("無料ギフト！", 240, "無料|ギフト！")]
    [TestCase("スクランブル", 220, "スクラン|ブル", Description = "a longer word is torn all the same")]
    public void JapaneseBreaksBetweenPhrases(string text, float width, string lines)
    {
        Fonts.Language = "ja";
        Assert.That(Lines(Put(text, width)), Is.EqualTo(lines));
    }

    /// <summary>
    /// Null means that the text is shown just as written: the u tag isn't known, a closing tag
    /// without its opening one stays, and so does a colour that is never closed.
    /// </summary>
    [TestCase("<color=#fff600>Egg</color>", "Egg")]
    [TestCase("<i>E</i>gg", "Egg")]
    [TestCase("<u>Egg</u> 1 < 2 > 0 </b>", null)]
    [TestCase("<color=red>Egg", null)]
    public void KnownTagsVanishAndAllElseStays(string text, string? seen)
    {
        var label = Put(text);
        var plain = Put(seen ?? text);
        plain.Plain = true;
        // Widths stand in for the visible letters: a tag left in the text would make the label
        // much wider.
        Assert.That(label.PreferredWidth, Is.EqualTo(plain.PreferredWidth).Within(1));
    }

    [Test]
    public void AnEscapedNameIsShownAsWritten()
    {
        const string name = "<size=90><b>Vez</b>";
        var plain = Put(name);
        plain.Plain = true;
        // Tags in a player's name must not act, so the escaped name has to be as wide as the plain
        // one.
        Assert.That(Put(TextTags.Escape(name)).PreferredWidth, Is.EqualTo(plain.PreferredWidth));
    }

    [Test]
    public void SizesInTagsCountInCanvasUnits() =>
        Assert.That(Put("<size=100>Egg</size>").PreferredWidth, Is.EqualTo(Put("Egg", size: 100).PreferredWidth));

    [Test]
    public void OnlyLinesInTheBoxCountAsFitting()
    {
        var label = Put("one two three", 130, 150);
        Assert.That(Lines(label), Is.EqualTo("one |two |three"));
        // "one " and "two " make 8 characters, spaces included. The third line lies below the box
        // and doesn't count, though PreferredHeight includes it.
        Assert.That(label.CharsThatFit, Is.EqualTo(8));
        Assert.That(label.PreferredHeight, Is.GreaterThan(150));
    }

    [Test]
    public void OutlineAndShadowsAreDrawnWhileTheyAreEnabled()
    {
        const string outlined = "#7d1b3a", shaded = "#1c437f";
        var label = Put("Well cooked!", font: "title", size: 150);
        var outline = label.Object.Add<Outline>();
        outline.Color = Color.Parse(outlined);
        var shadow = label.Object.Add<Shadow>();
        (shadow.Color, shadow.Offset) = (Color.Parse(shaded), new Vector2(30, -30));
        Assert.That((Has(outlined), Has(shaded)), Is.EqualTo((true, true)));
        shadow.Enabled = false;
        Assert.That((Has(outlined), Has(shaded)), Is.EqualTo((true, false)));
        outline.Destroy();
        // Black is the label's own tint, so the letters are still drawn once the outline is gone.
        Assert.That((Has(outlined), Has("#000000")), Is.EqualTo((false, true)));
    }

    static bool Has(string color)
    {
        var shot = Draw();
        // Covers the label's box of 1000 by 200, which is 10 by 2 in the picture, in steps of 4
        // canvas units. The colour must match exactly, so blended edges don't count.
        for (var x = -5f; x < 5; x += 0.04f)
        {
            for (var y = -1f; y < 1; y += 0.04f)
            {
                if (shot.At(x, y) == color)
                    return true;
            }
        }
        return false;
    }

    class Lift : Component, IGlyphEffect
    {
        public readonly List<GlyphCorner> Triangles = [];
        public int Letters;

        public void Change(GlyphQuads quads)
        {
            // Each letter is a quad of four corners, and a space counts as a letter too.
            Letters = quads.Corners.Count / 4;
            quads.ToTriangles(Triangles);
            // Moves each corner up by 400, clear of the label's box, and paints it red. The
            // entries are values, so the changed one has to be written back.
            for (var i = 0; i < Triangles.Count; i++)
                Triangles[i] = Triangles[i] with { Place = Triangles[i].Place + new Vector3(0, 400, 0), Color = Color.Parse("#ff0000") };
            quads.FromTriangles(Triangles);
        }
    }

    [Test]
    public void AnEffectMovesAndColoursTheLetters()
    {
        var label = Put("III II", font: "title", size: 200);
        var lift = label.Object.Add<Lift>();
        var shot = Draw();
        // "III II" has 6 characters with the space; two triangles each make 6 × 6 = 36 corners.
        Assert.That((lift.Letters, lift.Triangles.Count), Is.EqualTo((6, 36)));
        var place = label.CharPlace(1);
        var x = (place.X + place.Width / 2) / 100;
        Assert.That((shot.At(x, 0), shot.At(x, 4)), Is.EqualTo((Nothing, "#ff0000")));

        label.Text = "I";
        Draw();
        // A new text runs the effect again, with the new number of letters.
        Assert.That(lift.Letters, Is.EqualTo(1));
    }

    [Test]
    public void ANewNumberEveryFrameAllocatesNothing()
    {
        var label = Put("0", font: "title");
        label.Object.Add<Outline>();
        // The strings exist beforehand, so only the label and the drawing could allocate.
        string[] numbers = ["12", "340", "1,589", "27"];
        using var surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(400, 300));
        var canvas = surface.Canvas;
        long before = 0;
        for (var i = 0; i < 60; i++)
        {
            // The first 40 frames show each number ten times, so glyphs and buffers are there
            // before the last 20 are measured.
            if (i == 40)
                before = GC.GetAllocatedBytesForCurrentThread();
            label.Text = numbers[i % 4];
            Loop.Frame(1 / 60.0, canvas);
        }
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
