namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class PuzzleActivityManager
{
    public static readonly HubEntry Entry = new(HubEntries.Puzzle, static () => Instance.CheckActivityIsActive() || Instance.CheckAutoOpenPanel(), static () => HubEntries.Until(Instance.GetEndTime()), HubEntry.Opens(PanelName))
    {
        Outlasts = true,
        // Its board opens by itself until all is fetched. Only the next picture takes what is left.
        Owes = new(204142, static () => false, static () => Instance.TakeWhatWaits()),
        Arrivals = [new(Turn.Results, HubEntry.Queues(PanelName, static () => Instance.CheckAutoOpenPanel()))],
        Lesson = new(4396),
    };
}
