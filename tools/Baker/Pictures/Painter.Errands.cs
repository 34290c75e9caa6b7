using SkiaSharp;

namespace Tobrellan.Baker;

/// <summary>Paints into the cache, so that nothing is painted twice, and notes what cannot be painted. A full disk ends the bake.</summary>
sealed partial class Painter
{
    public PictureCache Cache => cache;

    /// <summary>The picture from the cache, painted if it is not there. Null when it has a fault.</summary>
    public Painted? Get(Recipe recipe, string key)
    {
        if (cache.Get(key) is { } kept)
            return kept;
        var painted = Try(recipe, () => Paint(recipe));
        if (painted is not null)
            cache.Put(key, painted);
        return painted;
    }

    public void Paint(Errand errand)
    {
        if (errand.Squares.Length == 0)
            Get(errand.Recipe, errand.Key)?.Dispose();
        else if (Try(errand.Recipe, () => new Sketch(this, errand.Recipe)) is { } sketch)
            using (sketch)
                foreach (var square in errand.Squares)
                    if (Try(errand.Recipe, () => sketch.Paint(new SKRect(square.Left, square.Top, square.Right, square.Bottom))) is { } painted)
                        cache.Coded(square.Key, errand.Quality, () => painted.Pixels);
    }

    /// <summary>Null, with the faults noted, when it cannot be made.</summary>
    public T? Try<T>(Recipe recipe, Func<T> make) where T : class
    {
        try
        {
            return make();
        }
        catch (BakeException problem)
        {
            foreach (var fault in problem.Faults)
                kitchen.Report(fault.File, fault.Line, fault.Text);
        }
        catch (Exception problem) when (problem is InvalidDataException or IOException)
        {
            kitchen.Report(recipe.File, recipe.Line, $"{recipe.Name}: {problem.Message}");
        }
        return null;
    }
}
