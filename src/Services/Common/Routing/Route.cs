/*
 * Turns a web request into a typed record and hands it to the endpoint's handler. Answer has Read
 * build the record from the JSON body, then the query, then the address segments, so a later
 * source overwrites an earlier one. ForAnyUser and MayBeShort loosen the checks and must be called
 * before requests come in.
 */
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Web;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>One endpoint: how its request is read, and who answers it.</summary>
public sealed class Route(Type requestType, Func<Call, object, object> handler, string[] segmentNames)
{
    const BindingFlags AnyCase = BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase;

    bool isForAnyUser, mayBeShort;

    /// <summary>Lets "userId" name somebody else than the ticket's owner. The handler decides what that may do.</summary>
    public void ForAnyUser() => isForAnyUser = true;

    /// <summary>The last parts behind the path may be left out.</summary>
    public void MayBeShort() => mayBeShort = true;

    internal object Answer(Call call, WebRequest request, string[] segments, string query)
    {
        var record = Read(request, segments, query);
        // Checked after all sources are merged, so it sees the value that the handler will get. A
        // missing or empty userId passes.
        if (!isForAnyUser && Member("userId")?.GetValue(record) is string { Length: > 0 } user && user != call.Account.Id)
            call.Forbid();
        return handler(call, record);
    }

    object Read(WebRequest request, string[] segments, string query)
    {
        if (segments.Length != segmentNames.Length && !(mayBeShort && segments.Length < segmentNames.Length))
            throw new Refusal(400, $"The address needs {segmentNames.Length} parts after its path");
        try
        {
            // No body counts as an empty object, so defaults hold; a body of JSON null is refused
            // with 400.
            var record = JsonSerializer.Deserialize(request.Body is { Length: > 0 } body ? body : "{}"u8, requestType, WireJson.Options) ?? throw new JsonException();
            var pairs = HttpUtility.ParseQueryString(query);
            foreach (var name in pairs.AllKeys)
                Fill(record, name ?? "", pairs[name]);
            // Zip stops at the shorter list: with names a, b and one segment, b keeps what body or
            // query gave it.
            foreach (var (name, segment) in segmentNames.Zip(segments))
                Fill(record, name, Uri.UnescapeDataString(segment));
            return record;
        }
        catch (Exception problem) when (problem is JsonException or FormatException or OverflowException or InvalidCastException)
        {
            throw new Refusal(400, "The request cannot be read");
        }
    }

    void Fill(object record, string name, string? text)
    {
        // Names without a writable property are ignored; text that does not convert throws, which
        // Read turns into status 400.
        if (Member(name) is { CanWrite: true } member)
            member.SetValue(record, Convert.ChangeType(text, member.PropertyType, CultureInfo.InvariantCulture));
    }

    PropertyInfo? Member(string name) => requestType.GetProperty(name, AnyCase);
}
