using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Tobrellan.Game;

/// <summary>Keeps whole objects, each in a file of its own under data/. Private members are kept too.</summary>
public static class BinarySave
{
    static readonly JsonSerializerOptions allFields = new() { TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { TakeFields } } };

    // The name of the kind keeps a file of one kind from being read as another.
    sealed record Content<T>(string Kind, T? Value);

    public static void Save<T>(T objectToSave, string key) => SaveToFile(objectToSave, key);

    public static void SaveToFile<T>(T objectToSave, string fileName)
    {
        try
        {
            Files.Write(PathOf(fileName), JsonSerializer.SerializeToUtf8Bytes(new Content<T>(typeof(T).Name, objectToSave), allFields));
        }
        catch (Exception problem) when (problem is NotSupportedException or JsonException or ArgumentException)
        {
            Log.Info("Save failed. Error: " + problem.Message);
        }
    }

    /// <summary>Null when there is no such file, or none that can be read.</summary>
    public static T? Load<T>(string key) where T : class
    {
        if (Files.Load(PathOf(key), Parse<T>) is { } content)
            return content.Value;
        Log.Info($"Load failed. Error: no readable {typeof(T).Name} in {PathOf(key)}");
        return null;
    }

    static string PathOf(string key) => $"data/{key}.bin";

    static Content<T>? Parse<T>(byte[] bytes) =>
        JsonSerializer.Deserialize<Content<T>>(bytes, allFields) is { } content && content.Kind == typeof(T).Name ? content : null;

    static void TakeFields(JsonTypeInfo info)
    {
        if (info.Kind != JsonTypeInfoKind.Object || info.Type.Assembly != typeof(BinarySave).Assembly)
            return;
        // What a file lacks stays as the constructor made it. Records with values in their head have no empty one.
        info.CreateObject ??= () => RuntimeHelpers.GetUninitializedObject(info.Type);
        info.Properties.Clear();
        for (var type = info.Type; type is not null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                info.Properties.Add(Property(info, field));
    }

    // The field behind a property goes by the property's name.
    static JsonPropertyInfo Property(JsonTypeInfo info, FieldInfo field)
    {
        var property = info.CreateJsonPropertyInfo(field.FieldType, field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name);
        property.Get = field.GetValue;
        property.Set = field.SetValue;
        return property;
    }
}
