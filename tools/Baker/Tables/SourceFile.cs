using System.Text.Json;

namespace Tobrellan.Baker.Tables;

/// <summary>A table as authors write it: JSON with comments. Names that mean nothing are mistakes.</summary>
sealed class SourceFile(string path)
{
    public static readonly JsonSerializerOptions Strict = new()
    {
        AllowTrailingCommas = true,
        IncludeFields = true,
        PropertyNameCaseInsensitive = false,
        ReadCommentHandling = JsonCommentHandling.Skip,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
    };

    public static readonly JsonSerializerOptions Friendly = new(Strict) { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    readonly byte[] bytes = File.ReadAllBytes(path);

    public string Path => path;

    public T Read<T>() => JsonSerializer.Deserialize<T>(bytes, Friendly) ?? throw new JsonException("nothing in it");

    /// <summary>The entries of a list with their lines.</summary>
    public IEnumerable<(object Row, int Line)> Rows(Type kind)
    {
        // A reader cannot live across a yield.
        var rows = new List<(object, int)>();
        var reader = Begin(JsonTokenType.StartArray);
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            var line = LineAt(reader.TokenStartIndex);
            rows.Add((Value(ref reader, kind, line), line));
        }
        return rows;
    }

    /// <summary>The entries of a map with their lines.</summary>
    public IEnumerable<(string Name, T Value, int Line)> Entries<T>()
    {
        var entries = new List<(string, T, int)>();
        var reader = Begin(JsonTokenType.StartObject);
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var name = reader.GetString()!;
            var line = LineAt(reader.TokenStartIndex);
            reader.Read();
            entries.Add((name, (T)Value(ref reader, typeof(T), line), line));
        }
        return entries;
    }

    /// <summary>The line of a value, by the names and places that lead to it: "groups", 2, "dishes", 0.</summary>
    public int LineOf(params object[] way)
    {
        var reader = Begin(JsonTokenType.StartObject);
        foreach (var step in way)
            for (var place = 0; reader.Read(); place++)
            {
                var found = step is string name ? reader.TokenType == JsonTokenType.PropertyName && reader.ValueTextEquals(name) : step.Equals(place);
                if (reader.TokenType == JsonTokenType.PropertyName)
                    reader.Read();
                if (found)
                    break;
                reader.Skip();
            }
        return LineAt(reader.TokenStartIndex);
    }

    /// <summary>To be thrown: the file is left out, and this is told.</summary>
    public static JsonException Mistake(int line, string text) => new(text, null, line - 1, 0);

    // Bad syntax is told by its line in the file, a wrong name or value by its line in the entry.
    static object Value(ref Utf8JsonReader reader, Type kind, int line)
    {
        var ahead = reader;
        ahead.Skip();
        try
        {
            return JsonSerializer.Deserialize(ref reader, kind, Strict) ?? throw new JsonException("an empty entry");
        }
        catch (JsonException problem)
        {
            throw new JsonException(problem.Message, problem.Path, line - 1 + (problem.LineNumber ?? 0), 0);
        }
    }

    Utf8JsonReader Begin(JsonTokenType wanted)
    {
        var reader = new Utf8JsonReader(bytes, new JsonReaderOptions { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });
        reader.Read();
        return reader.TokenType == wanted ? reader : throw new JsonException(wanted == JsonTokenType.StartArray ? "a list is expected" : "a map is expected");
    }

    int LineAt(long at) => bytes.AsSpan(0, (int)at).Count((byte)'\n') + 1;
}
