namespace Tobrellan.Baker.Sound;

/// <summary>
/// A line of clips.json. Music is listed before it is made, without levels and stamp: the game can then ask for it
/// at any time, and hears it as soon as the file is there.
/// </summary>
sealed record ClipRow(string Path, double Seconds, bool Loop, int Variations, double? Loudness = null, double? Peak = null, string? Stamp = null, string? Sum = null);
