/*
 * Sends text requests as coroutines and hands back the raw body. Get, Put and Post start the
 * routine themselves, while the forms ending in Http return it for the caller to run, and nothing
 * is sent until it is first stepped.
 */
using System.Text;

namespace Tobrellan.Game.TobrellanApi;

// Calls with plain texts and no envelope. A failure is only logged.
public partial class ServerApiHttp
{
    public void Get(string url, Action<string>? callback) => Run(GetHttp(url, callback));
    public void Put(string url, string form, Action<string>? callback) => Run(PutHttp(url, form, callback));
    public void Post(string url, string form, Action<string>? callback) => Run(PostHttp(url, form, callback));

    public IEnumerator<Wait> GetHttp(string url, Action<string>? callback) => SendText("GET", url, null, callback);
    public IEnumerator<Wait> PutHttp(string url, string form, Action<string>? callback) => SendText("PUT", url, form, callback);
    public IEnumerator<Wait> PostHttp(string url, string form, Action<string>? callback) => SendText("POST", url, form, callback);

    static IEnumerator<Wait> SendText(string method, string url, string? form, Action<string>? callback)
    {
        WebAnswer? answer = null;
        // A null form sends no body at all, while an empty form sends one of zero bytes.
        Web.Send(WithTicket(method, url, form is null ? null : Encoding.UTF8.GetBytes(form)), came => answer = came);
        yield return Wait.Until(() => answer is not null);
        // The callback stays silent on failure, so a caller must not rely on it to learn that the
        // call has ended.
        if (!HasFailed(answer!))
            callback?.Invoke(answer!.Text);
        else
            Log.Info(method == "POST" ? ErrorText(answer!) : $"{url}: {ErrorText(answer!)}");
    }
}
