using System.Diagnostics.CodeAnalysis;

namespace Tobrellan.Services;

/// <summary>One request to the game's server, as its handler sees it.</summary>
public sealed class Call(Person account, DateTime now, StateFile<GameState> file)
{
    List<Person>? people;

    /// <summary>The ticket's owner.</summary>
    public Person Account => account;

    /// <summary>In UTC, and the same all through the request.</summary>
    public DateTime Now => now;

    /// <summary>Change it freely: it is stored before the answer goes out.</summary>
    public GameState State => file.State;

    public Neighbours Neighbours => ServicesFolder.Neighbours;

    /// <summary>All real players.</summary>
    public List<Person> People => people ??= AccountServer.People();

    /// <summary>Ends the request with status 400; nothing is stored. It never returns, but <c>throw call.Refuse(...)</c> fits into expressions.</summary>
    [DoesNotReturn]
    public Exception Refuse(int code, string text) => throw new Refusal(400, text, code);

    /// <summary>Ends the request with status 403.</summary>
    [DoesNotReturn]
    public Exception Forbid() => throw new Refusal(403, "This belongs to somebody else");

    /// <summary>The profile of a person or a neighbour, in any record that begins with one. Null for an unknown id.</summary>
    public T? Profile<T>(string? id) where T : UserProfile, new()
    {
        if (Neighbours.ById(id) is { } neighbour)
            return neighbour.Profile<T>();
        if (People.Find(person => person.Id == id) is not { } known)
            return null;
        var user = State.Users.GetValueOrDefault(known.Id) ?? new();
        return new T { userId = known.Id, displayName = known.Name, avatarUrl = known.AvatarUrl, avatarFrame = user.Frame, countryCode = user.Country };
    }

    /// <summary>For what nobody has asked for: no answer fails with it.</summary>
    internal bool TryStore() => file.Store();

    internal void Store()
    {
        if (!TryStore())
            throw new Refusal(500, "It could not be stored");
    }
}
