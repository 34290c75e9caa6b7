/*
 * Checks that Cast.Recipes makes a drawing again once it has vanished from the cache. The cache is
 * a temporary folder, and Drawings builds a new Kitchen at each call, so nothing held by an
 * earlier one can hide the loss.
 */
using Tobrellan.Baker;

namespace Tobrellan.Tests.Baker;

public class CastTests
{
    [Test]
    public void DrawingsThatAreGoneAreDrawnAgain()
    {
        var cache = Directory.CreateTempSubdirectory("tobrellan-cast-");
        try
        {
            var options = BakeOptions.For(BakeOptions.FindRoot()) with { Cache = cache.FullName };
            var drawings = Drawings();
            File.Delete(drawings[0]);
            Assert.That(Drawings(), Is.EqualTo(drawings).And.All.Exist);

            List<string> Drawings() => [.. Cast.Recipes(new Kitchen(options)).Select(recipe => recipe.Layers[0].Drawing)];
        }
        finally
        {
            cache.Delete(recursive: true);
        }
    }
}
