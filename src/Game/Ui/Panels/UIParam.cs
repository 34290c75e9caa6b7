namespace Tobrellan.Game;

/// <summary>What a panel is told when it opens, by name.</summary>
public class UIParam
{
    public Dictionary<string, object?> mParams = [];

    public void SetParam(string name, object? value) => mParams[name] = value;

    public void SetParam(string name, Action value) => mParams[name] = value;

    /// <summary>Takes over the map itself.</summary>
    public void SetParam(Dictionary<string, object?> inParams) => mParams = inParams;

    public UIParam SetSingParam(string name, object? value)
    {
        mParams[name] = value;
        return this;
    }

    public object? GetParam(string key) => mParams.GetValueOrDefault(key);

    public T? GetParamWithType<T>(string key) => GetParam(key) is { } value ? (T)value : default;
}
