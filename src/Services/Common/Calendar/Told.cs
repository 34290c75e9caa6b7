namespace Tobrellan.Services;

/// <summary>For what is sent only once: the last run of each row that somebody was told of.</summary>
public sealed class Told : Dictionary<string, int>
{
    /// <summary>True the first time, which is noted.</summary>
    public bool IsNews(Sent sent)
    {
        var name = $"{sent.Run.Row.Name}/{sent.Sending.Name}";
        if (TryGetValue(name, out var last) && (sent.Sending.Once || last >= sent.Run.Number))
            return false;
        this[name] = sent.Run.Number;
        return true;
    }
}
