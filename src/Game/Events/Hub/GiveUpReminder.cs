namespace Tobrellan.Game;

/// <summary>What giving up a level costs in an event, as the offer to go on tells it.</summary>
/// <param name="Turn">Of those that are due, the lowest speaks.</param>
/// <param name="Prepare">Puts it behind the offer's cross.</param>
public sealed record GiveUpReminder(int Turn, Func<bool> IsDue, Action<WaitFinishPanel> Prepare);
