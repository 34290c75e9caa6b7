namespace Tobrellan.Baker.Sound;

/// <summary>One clip to make. Seconds are exact for music, which others may ask for before it is there.</summary>
sealed record Piece(string Path, string Stamp, double Seconds, bool Loop, int Variations, bool First, int Bits, Func<CancellationToken, Samples> Make);
