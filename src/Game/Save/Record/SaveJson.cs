using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Game.DremloFile;

/// <summary>Reader and writer of the record, made at build time. What is null stays out of the file.</summary>
[JsonSourceGenerationOptions(WriteIndented = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull, IncludeFields = true,
    NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
[JsonSerializable(typeof(DmSaveData.TableItem))]
public sealed partial class SaveJson : JsonSerializerContext
{
    /// <summary>For the copy in the cloud: on few lines, and with its nulls.</summary>
    public static SaveJson WithNulls { get; } = new(new JsonSerializerOptions { IncludeFields = true, NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals });
}
