using System.Security.Cryptography;
using System.Text;
using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Messages from outside, on the game's thread. Nothing runs while the window is closed, so they come with the remote settings.</summary>
public static class PushMessaging
{
    public static readonly Signal<string> TokenReceived = new();
    public static readonly Signal<PushMessage> MessageReceived = new();

    /// <summary>The token names this installation. The device's id itself opens the account, and must not show in it.</summary>
    public static void RequestToken() => TokenReceived.Raise(Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes("push:" + Platform.DeviceId))));
}
