namespace Tobrellan.Baker;

/// <summary>What the picture cache lacks: a picture, or squares of one. Whoever paints it need know nothing else of the bake.</summary>
sealed record Errand(Recipe Recipe, string Key, Square[] Squares, int Quality)
{
    public static Errand For(Recipe recipe, string key) => new(recipe, key, [], 0);

    /// <summary>In steps of the progress line.</summary>
    public int Steps => Math.Max(1, Squares.Length);

    /// <summary>Whether packages have to be there first.</summary>
    public bool NeedsPackages => Array.Exists(Recipe.Layers, layer => layer.Ready != "" || layer.Writing is not null);
}

/// <summary>A part of a big picture, kept under a key of its own.</summary>
sealed record Square(string Key, float Left, float Top, float Right, float Bottom);
