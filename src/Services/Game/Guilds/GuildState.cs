namespace Tobrellan.Services;

/// <summary>What people have done with guilds. What neighbours do follows from the clock and is not stored.</summary>
public sealed class GuildBook
{
    /// <summary>Those that people are in, have been in, or have founded.</summary>
    public Dictionary<int, GuildFile> Files { get; set; } = [];

    /// <summary>By account.</summary>
    public Dictionary<string, GuildPerson> People { get; set; } = [];

    public int LastFounded { get; set; } = 1000;
    public int LastLetter { get; set; } = 100;

    public GuildPerson Person(string account) => People[account] = People.GetValueOrDefault(account) ?? new();
}

public sealed class GuildFile
{
    /// <summary>Null: a neighbour has founded it.</summary>
    public GuildFace? Face { get; set; }

    /// <summary>All who have come in addition to the neighbours that were there from the start.</summary>
    public List<GuildMate> Mates { get; set; } = [];

    public List<GuildLine> Lines { get; set; } = [];

    /// <summary>Help and gifts, by message; also for those that neighbours write.</summary>
    public Dictionary<int, GuildMarks> Marks { get; set; } = [];

    public List<GuildApplication> Applications { get; set; } = [];

    /// <summary>Neighbours that the leader has asked.</summary>
    public List<GuildApplication> Asked { get; set; } = [];

    /// <summary>Neighbours that have found the way by themselves.</summary>
    public int Visitors { get; set; }

    /// <summary>Rises with every change of a message; the push link looks at it.</summary>
    public int Version { get; set; }

    public int League { get; set; } = 1;

    /// <summary>The league in which it played each tournament since people came.</summary>
    public Dictionary<int, int> Cups { get; set; } = [];

    /// <summary>The latest tournament that has changed the league.</summary>
    public int CupsSettled { get; set; }
}

/// <summary>What a person has decided about his guild.</summary>
public sealed class GuildFace
{
    public string Leader { get; set; } = "";
    public DateTime Founded { get; set; }
    public string Name { get; set; } = "";
    public string Words { get; set; } = "";
    public string Type { get; set; } = "Open";
    public int Logo { get; set; }
    public int Stars { get; set; }
    public string? Country { get; set; }
}

/// <summary>A person or a neighbour, for as long as he is in the guild.</summary>
public sealed class GuildMate
{
    public string Id { get; set; } = "";
    public DateTime From { get; set; }
    public DateTime? Until { get; set; }
}

/// <summary>A line of the chat. Without content it asks for hearts.</summary>
public sealed class GuildLine
{
    public int Id { get; set; }
    public string Type { get; set; } = "";
    public string From { get; set; } = "";
    public string? Content { get; set; }
    public int Version { get; set; }
}

public sealed class GuildMarks
{
    public List<GuildMate> Helpers { get; set; } = [];   // From is when he helped
    public int Claimed { get; set; }
    public List<string> Taken { get; set; } = [];
    public int Version { get; set; }
}

public sealed class GuildApplication
{
    public int Letter { get; set; }
    public string Who { get; set; } = "";
    public DateTime At { get; set; }
}

/// <summary>One person's doings around guilds.</summary>
public sealed class GuildPerson
{
    public DateTime Seen { get; set; }

    /// <summary>Hearts given in the week that begins on this Monday.</summary>
    public int Helps { get; set; }
    public DateTime HelpWeek { get; set; }

    /// <summary>Guilds whose invitation is answered.</summary>
    public List<int> Answered { get; set; } = [];

    /// <summary>Invitations by other people's guilds: the letter's number and the guild.</summary>
    public Dictionary<int, int> Invited { get; set; } = [];

    public GuildDay Day { get; set; } = new();

    /// <summary>The latest tournaments: the reward of one may wait while the next runs.</summary>
    public List<GuildCup> Cups { get; set; } = [];

    public GuildCup Enter(GuildCup cup)
    {
        Cups.Add(cup);
        if (Cups.Count > 4)
            Cups.RemoveAt(0);
        return cup;
    }
}

/// <summary>The latest sign-in.</summary>
public sealed class GuildDay
{
    public DateTime Date { get; set; }
    public int Team { get; set; }
    public int Score { get; set; }
    public int Boxes { get; set; }
}

/// <summary>One tournament.</summary>
public sealed class GuildCup
{
    public int Run { get; set; }
    public int Team { get; set; }
    public int Score { get; set; }
    public bool IsClaimed { get; set; }
}

public sealed partial class GameState
{
    public GuildBook Guilds { get; set; } = new();
}
