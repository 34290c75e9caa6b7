using System.Text.Json;

namespace Tobrellan.Game.TobrellanApi;

/// <summary>The envelope of every answer. Only code 200 is a success.</summary>
public class HttpResponse
{
    public int code { get; set; }
    public string? status { get; set; }
    public JsonElement data { get; set; }
    public string? errorMessage { get; set; }
    public int errorCode { get; set; }
}
