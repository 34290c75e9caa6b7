namespace Tobrellan.Game;

/// <summary>An event that begins by itself in every week.</summary>
/// <param name="Id">Its row in the table of weekly events.</param>
/// <param name="LastEnd">Of the run that the save knows.</param>
/// <param name="Begin">Gets the run's start and end.</param>
public sealed record WeeklyRun(int Id, Func<string?> LastEnd, Action<DateTime, DateTime> Begin);
