using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>
/// One file of the services' folder, for the time of one request. It is read when its state is first asked for;
/// what is not stored is forgotten.
/// </summary>
public sealed class StateFile<T>(string name) where T : class, new()
{
    T? state;
    byte[]? stored;

    public T State => state ??= Read();

    /// <summary>Writes the state if it has changed. False when that failed.</summary>
    public bool Store()
    {
        if (state is null)
            return true;
        var bytes = JsonSerializer.SerializeToUtf8Bytes(state);
        if (!bytes.AsSpan().SequenceEqual(stored) && !Files.Write(ServicesFolder.PathOf(name), bytes))
            return false;
        stored = bytes;
        return true;
    }

    T Read()
    {
        if (Files.Load(ServicesFolder.PathOf(name), bytes => JsonSerializer.Deserialize<T>(stored = bytes)) is { } read)
            return read;
        var fresh = new T();
        stored = JsonSerializer.SerializeToUtf8Bytes(fresh);
        return fresh;
    }
}
