namespace Tobrellan.Game;

/// <summary>What to call when a piece of guild data has come, or could not.</summary>
public struct DataLoadingParameter
{
    public DataLoadingParameterType Type;
    public string Key;
    public Action Callback;
    public string ExtraParameter;
}
