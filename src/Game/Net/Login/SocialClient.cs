using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>Carries calls to the service behind both sign-ins. The callback runs once, in a later frame: with the result, or with what went wrong.</summary>
public static class SocialClient
{
    const double Limit = 15;

    public static void Call<TResult>(string operation, object request, Action<TResult?, string> ended) where TResult : class =>
        Web.Send(new WebRequest($"{Settings.Text("socialServer")}/{operation}", "POST", JsonSerializer.SerializeToUtf8Bytes(request)), answer =>
        {
            var result = answer.Ok ? BackendClient.Read<TResult>(answer) : null;
            ended(result, result is null ? BackendClient.Trouble(answer) : "");
        }, Limit);
}
