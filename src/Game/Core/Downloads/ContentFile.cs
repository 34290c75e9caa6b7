namespace Tobrellan.Game;

/// <summary>A file that the content server offers.</summary>
public sealed record ContentFile(string Name, long Size, string Sha256, string[] Labels);
