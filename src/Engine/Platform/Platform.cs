using System.Reflection;
using System.Runtime.InteropServices;

namespace Tobrellan.Engine;

/// <summary>The device that the game runs on.</summary>
public static class Platform
{
    const string IdFile = "device-id";

    static readonly string[] webKinds = ["https", "http", "mailto"];

    /// <summary>The host's side; headless runs keep the neutral one.</summary>
    public static Device Device { get; set; } = new();

    public static SystemLanguage Language => Locales.LanguageOf(Device.Locale);

    /// <summary>Random, and the same at every start.</summary>
    public static string DeviceId => Files.Load(IdFile, ReadId) ?? NewId();

    public static string Model => $"{RuntimeInformation.OSArchitecture} with {Environment.ProcessorCount} cores";

    public static string SystemVersion => RuntimeInformation.OSDescription;

    public static string AppVersion { get; } =
        typeof(Platform).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion.Split('+')[0];

    /// <summary>Settable, so that what happens without a network can be tried.</summary>
    public static Reach Reach { get; set; } = Reach.Local;

    public static string Clipboard { get => Device.Clipboard; set => Device.Clipboard = value; }

    /// <summary>Closes the game after this frame, as if its window had been closed.</summary>
    public static void Quit() => Loop.QuitAsked = true;

    /// <summary>A day as the player's country writes it.</summary>
    public static string DateText(DateTime day) => Locales.DateText(day, Device.Locale);

    /// <summary>Hands an address to the system's browser or mail program. Other kinds would start programs: they are refused.</summary>
    public static bool OpenUrl(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && webKinds.Contains(uri.Scheme))
            return Device.Show(uri.AbsoluteUri);

        Log.Warn($"\"{address}\" is no web or mail address and is not opened");
        return false;
    }

    static string? ReadId(byte[] bytes) => Guid.TryParseExact(System.Text.Encoding.UTF8.GetString(bytes), "N", out var id) ? id.ToString("N") : null;

    static string NewId()
    {
        var id = Guid.NewGuid().ToString("N");
        Files.Write(IdFile, System.Text.Encoding.UTF8.GetBytes(id));
        return id;
    }
}
