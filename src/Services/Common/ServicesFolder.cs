using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>Where the services keep what people did. Games that name the same folder share it, also while both run.</summary>
public static class ServicesFolder
{
    static (string Place, Neighbours People)? founded;

    /// <summary>Within the player's folder unless the setting has a root.</summary>
    public static string Place => Files.Full(Settings.Text("servicesFolder"));

    /// <summary>The players that the computer runs for this folder.</summary>
    public static Neighbours Neighbours => founded is { } known && known.Place == Place ? known.People : (founded = (Place, Found())).Value.People;

    public static string PathOf(string name) => Path.Combine(Place, name);

    /// <summary>After a deletion: the copy before the newest would still hold what is gone.</summary>
    public static void ForgetOlderCopy(string name)
    {
        Files.ForceToDisk();   // until then the older copy stays
        if (Files.Read(PathOf(name)) is { } newest)
            Files.Write(PathOf(name), newest);
    }

    /// <summary>The same service, but alone in the folder while it answers. While another game is in there the request waits.</summary>
    public static Func<WebRequest, WebAnswer?> Locked(Func<WebRequest, WebAnswer?> service) => request =>
    {
        using var held = TryLock();
        if (held is null)
            return WebAnswer.Later;
        _ = Neighbours;   // the first request founds them
        return service(request);
    };

    /// <summary>Null while somebody else holds it. The system frees it when a process is killed.</summary>
    public static IDisposable? TryLock()
    {
        Directory.CreateDirectory(Place);
        try
        {
            return File.OpenHandle(PathOf("lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
    }

    static Neighbours Found()
    {
        var file = new StateFile<Founding>("neighbours.json");
        if (file.State.Day == default)
        {
            var now = Clock.DeviceUtc;
            (file.State.Seed, file.State.Day) = ((int)Hash.Of(now.Ticks / TimeSpan.TicksPerHour), now.Date);
            file.Store();
        }
        return new Neighbours(file.State.Seed, file.State.Day);
    }

    sealed class Founding
    {
        public int Seed { get; set; }
        public DateTime Day { get; set; }
    }
}
