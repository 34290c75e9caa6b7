namespace Tobrellan.Baker.Sound;

/// <summary>A tune arranged for its players, ready to be played. Times are seconds.</summary>
public sealed record Score(string Name, double Seconds, bool Loop, double Loudness, List<Stave> Staves);

public sealed record Stave(string Player, string Sound, double Level, double Pan, List<Note> Notes);

/// <summary>Slide: semitones below (or above) from which the pitch glides into the note.</summary>
public readonly record struct Note(double Start, double Length, int Key, int Velocity, double Slide = 0);
