/*
 * Stores the value of a found link and tries to act on it, at once and again whenever
 * CheckDoDeepLinkEvent is called. That method needs a City scene whose AfterForceEvent is true; it
 * tries the event map first and the season panel second. A link that cannot be served yet stays
 * stored for a later try.
 */
namespace Tobrellan.Game;

/// <summary>Keeps the last link that opened the game until the event map or the season pass that it names can be shown.</summary>
public static class DeepLinkHelper
{
    public const string Valentine = "valentine", Anniversary = "anniversary", Easter = "easter", Westworld = "westworld";
    public const string DolphinSeason = "dolphin", OwlSeason = "owl", ElfSeason = "elf", SnowmanSeason = "snowman";

    static string _deepLinkValue = "";

    static bool PanelsWait => MultiPanelCtrl.Instance.GetPanelShowListCount() > 0;

    public static void OnDeepLink(object? sender, DeepLinkArgs args)
    {
        if (args.Status != DeepLinkStatus.Found)
        {
            Log.Info(args.Status == DeepLinkStatus.NotFound ? "Deep link not found" : "Deep link error");
            return;
        }
        Log.Info(args.IsDeferred ? "A deferred deep link has come" : "A direct deep link has come");
        // A newer link replaces one that is still waiting.
        _deepLinkValue = args.Value;
        CheckDoDeepLinkEvent();
    }

    public static bool CheckDoDeepLinkEvent() =>
        Scenes.Active.Name.StartsWith("City", StringComparison.Ordinal) && MainSceneManager.Instance.Live() is { AfterForceEvent: true }
        && (TryJumpScene() || CheckOpenPopWindow());

    public static bool TryJumpScene()
    {
        var festival = FestivalActivityData.Instance;
        // -1 is ruled out first, so an unknown link cannot match a festival whose id is -1.
        // "easter" gives 15 and applies only if the current festival's id is 15 and it is in its
        // normal time.
        var applies = GetActivityType() is not -1 and var named && named == festival.GetFestivalID() && festival.CheckActiveIsNormalTime();
        if (!applies || !AssetsManager.IsExistActivityMapABs() || BeginnerGuideManager.IsTutorialOpening || PanelsWait)
            return false;
        Global.JumpActivitySceneAsync(festival.GetFestivalMapCityType(), false);
        // Emptied after the jump, so that the next check does not jump again for the same link.
        ClearCache();
        return true;
    }

    public static bool CheckOpenPopWindow()
    {
        if (PanelsWait || _deepLinkValue is not (DolphinSeason or OwlSeason or SnowmanSeason or ElfSeason))
            return false;
        if (BattlePassActivity.Instance is { isInited: true } season && season.CheckIfNotTimeOut())
            UIManager.OpenPanel(season.GetBattlePassDialogName());
        // True says that the link names a season, even if the pass was not ready or had run out
        // and no panel opened. The value stays until GetDeepLinkValue or ClearCache empties it, or
        // a new link replaces it.
        return true;
    }

    public static int GetActivityType() => _deepLinkValue switch
    {
        Valentine => 13,
        Anniversary => 14,
        Easter => 15,
        Westworld => 16,
        _ => -1,
    };

    /// <summary>Reading takes it away.</summary>
    public static string GetDeepLinkValue()
    {
        var value = _deepLinkValue;
        ClearCache();
        return value;
    }

    public static void ClearCache() => _deepLinkValue = "";
}
