using System.Text.Json.Serialization;

namespace Tobrellan.Game.GuildSystem;

/// <summary>One row of the chat. What its kind adds is read from the message's content.</summary>
public class GuildChatAttributeBase
{
    [JsonIgnore] public int MID { get; set; }   // -1 until the server has numbered it
    [JsonIgnore] public string? FromUID { get; set; }
    [JsonIgnore] public string? FromName { get; set; }
    [JsonIgnore] public string? Content { get; set; }
    [JsonIgnore] public long SendTimestamp { get; set; }
    [JsonIgnore] public string? Type { get; set; }
    [JsonIgnore] public bool Interacted { get; set; }   // its gifts are taken
    [JsonIgnore] public GuildChatAttributeMessageType MessageType { get; set; }
    [JsonIgnore] public GuildChatAttributeContentType ContentType { get; set; }
    [JsonIgnore] public float DisappearAlphe { get; set; } = 1;
    [JsonIgnore] public Action<int, float>? DisappearAction { get; set; }   // told the id and the alpha while it fades
    [JsonIgnore] public bool Show { get; set; } = true;
    [JsonIgnore] public bool BanServer { get; set; }   // its hearts are being taken: the server's news would be older
}
