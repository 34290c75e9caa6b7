/*
 * Holds its facts as nullable strings, even the install date and the versions, so nothing here
 * checks or converts a format. The caller brings each value into the form that is to be sent, and
 * one left unset stays null.
 */
namespace Tobrellan.Game.TobrellanApi;

/// <summary>A player, his device and his installation, for the prediction service.</summary>
public class PredictedRequest : Request
{
    public string? userId { get; set; }
    public string? predictionType { get; set; }
    public string? deviceMake { get; set; }
    public string? deviceModel { get; set; }
    public string? devicePlatformName { get; set; }
    public string? devicePlatformVersion { get; set; }
    public string? deviceFamily { get; set; }
    public string? deviceLanguage { get; set; }
    public string? installDate { get; set; }
    public string? appVersion { get; set; }
    public string? country { get; set; }
    public string? state { get; set; }
    public string? attributionStatus { get; set; }
    public string? attributionChannel { get; set; }
}
