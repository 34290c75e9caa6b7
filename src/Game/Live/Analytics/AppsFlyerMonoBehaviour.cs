namespace Tobrellan.Game;

/// <summary>Learns from where a player found the game.</summary>
[Pending]
public partial class AppsFlyerMonoBehaviour : Component
{
    static AppsFlyerMonoBehaviour? _instance;

    /// <summary>The start may go on.</summary>
    public bool GetConversionDataDone;

    public static AppsFlyerMonoBehaviour Instance => _instance = _instance.Live() ?? Global.Instance.Object.Add<AppsFlyerMonoBehaviour>();

    public void Initialize() => GetConversionDataDone = true;
}
