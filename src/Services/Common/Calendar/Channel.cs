namespace Tobrellan.Services;

/// <summary>The way on which a row of the calendar reaches the game.</summary>
public enum Channel
{
    /// <summary>A key of the remote settings. It is always listed, with "flag" 0 when nothing runs.</summary>
    Key,

    /// <summary>A game parameter; these come with the keys.</summary>
    Parameter,

    /// <summary>The list of in-game events; the payload is the event's Config.</summary>
    List,

    /// <summary>A note on the title screen, once for each account and run. The payload holds its text by language.</summary>
    Announcement,

    /// <summary>A data push, once for each installation and run. The payload holds items and their counts.</summary>
    Push,

    /// <summary>A handler of the game's server asks the calendar for it: contests, seasons, mail.</summary>
    Server,

    /// <summary>The game knows it from LocalActivityInfo; the name is that row's id.</summary>
    Table,
}
