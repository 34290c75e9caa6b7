namespace Tobrellan.Baker.Sound;

/// <summary>One file to make. Stamp: see the class of that name.</summary>
abstract record Piece(string Path, string Stamp, bool Loop)
{
    /// <summary>Needed before the first restaurant opens.</summary>
    public abstract bool First { get; }

    /// <summary>So many takes of the same sound.</summary>
    public virtual int Variations => 1;
}

sealed record MusicPiece(Track Track, Score Score, string Stamp) : Piece(Track.Path, Stamp, Score.Loop)
{
    public override bool First => Track.First;
}

sealed record EffectPiece(string Path, Recipe Recipe, int Take, string Stamp) : Piece(Path, Stamp, Recipe.Loop)
{
    public override bool First => true;
    public override int Variations => Recipe.Variations;
}
