using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>The pairs of texts in a request to the old server, or in its answer.</summary>
public class TbRpcMsgBody
{
    public const string cResultKey = "result";

    readonly Dictionary<string, string> mBody = [];

    public TbRpcMsgBody() { }

    public TbRpcMsgBody(Dictionary<string, string> pairs) => mBody = new(pairs);

    public TbRpcMsgBody(JsonElement answer)
    {
        foreach (var member in answer.EnumerateObject())
            mBody[member.Name] = member.Value.ToString();
    }

    /// <summary>1 when it takes the place of an earlier value, else 0.</summary>
    public int Push(string key, string value)
    {
        var wasThere = mBody.ContainsKey(key);
        mBody[key] = value;
        return wasThere ? 1 : 0;
    }

    /// <summary>The pair stays.</summary>
    public string Pop(string key) => mBody.GetValueOrDefault(key, "");

    public Dictionary<string, string> Data() => mBody;
}
