/*
 * Adds the parts of the level panel that depend on running events. Each method asks its event's
 * manager whether the event is on and whether the content is on this machine, and hides or leaves
 * out its part otherwise. Decorations and the pass label are loaded into their place once and
 * reused on later calls.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.StockExchange;

namespace Tobrellan.Game;

// What running events add: their numbers and pictures, decorations, the points for the season pass.
public partial class LevelSelectFillInfo
{
    const string EventPictures = "Assets/Activity/GeneralMapCommon/Textures/LevelSelect/Activity/Activity_";
    const string Decorations = "Assets/Activity/PanelDecorate/Event";
    const string PassLabels = "Assets/Activity/BattlePass/Prefabs/BattlePassRewardLabel_";
    const int LastPassWithOwnLabel = 110;

    /// <summary>
    /// Numbers start at 1. If the region's first normal level is 101, level 105 is shown as 5; a
    /// repeat level shows one more than the steps counted so far.
    /// </summary>
    static int NumberOnEventMap(LevelInfo level)
    {
        var world = PlayerRuntimeData.PlayerSelectedWorld;
        return 1 + (Levels.CheckIsRepeatLevel(world, level.lvl)
            ? FestivalActivityData.Instance.GetActivityRepeatStepCount(level.region)
            : level.lvl - Levels.GetActivityRestaurantMinNormalLevel(world, level.region));
    }

    void ShowEventPicture(int restaurant)
    {
        var path = $"{EventPictures}{restaurant}.png";
        // Without a picture for this restaurant the image keeps the sprite it had.
        if (!AssetsManager.CheckAssetExist(path))
            return;
        var picture = Child("LevelType/Activity/Image")!.Get<Image>()!;
        picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(path);
        // Sizes the image to the new sprite, so it is not stretched to the size of the one before.
        picture.NativeSize();
    }

    /// <summary>Where the chart goes with a win and with a loss. False while the stock exchange is closed.</summary>
    bool ShowScores()
    {
        if (!StockExchangeManager.Instance.CheckActivityAct())
            return false;
        Child("LevelType/StockExchange/WinScore")!.Get<Label>()!.Text = $"{StockScore.AfterWin}";
        Child("LevelType/StockExchange/LoseScore")!.Get<Label>()!.Text = $"{StockScore.AfterLoss}";
        return true;
    }

    public void LoadDecorate()
    {
        var festival = FestivalActivityData.Instance;
        // Time left is not enough: the map's content must be here too, or the layers stay hidden.
        var isFestive = festival.GetFestivalLeftTime() > 0 && AssetsManager.IsExistActivityMapABs();
        foreach (var (layer, name) in new[] { (decorateBackGround, "BackGround"), (decorateMiddle, "Middle"), (decorateProspect, "Prospect") })
        {
            if (layer is null)
                continue;
            layer.Shown = isFestive;
            // An empty layer is filled once, so repeated calls do not stack decorations. Only
            // festivals 9 and 11 load any; for others the layer is shown with what it already
            // holds.
            if (isFestive && layer.Count == 0 && festival.GetFestivalID() is 9 or 11)
                AssetsManager.LoadInstance($"{Decorations}{festival.GetFestivalID()}/{name}.prefab", layer);
        }
    }

    public void InitBattlePassInfo()
    {
        if (Child("BattlePassInfoNode") is not { } place)
            return;
        var season = BattlePassActivity.Instance;
        // On an event map the festival must also allow the pass; elsewhere only the pass's own
        // time counts.
        place.Shown = season.CheckActivityNotTimeOut() && (Kind != LevelType.LT_ActivityMap || FestivalActivityData.Instance.CheckActivityMapShowBattlePassBtn());
        // Reuses the label from an earlier call and makes one only when the place is empty. If
        // none can be made, no points are written.
        if (!place.Shown || (place.Count > 0 ? place[0] : MakePassLabel(place)) is not { } label)
            return;
        label.LocalPosition = Vector3.Zero;
        if (label.Below("value")?.Get<Label>() is { } points)
            points.Text = $"+{season.PointsOf(CurLevelInfo!)}";
    }

    static SceneObject? MakePassLabel(SceneObject place)
    {
        var season = BattlePassActivity.Instance;
        var own = $"{PassLabels}{(season.IsMiniPass() ? "mini" : season.localEventId)}.prefab";
        // A label of its own comes first. Without one, season 111 gets the common label, while
        // season 110 gets null.
        return AssetsManager.CheckAssetExist(own) ? AssetsManager.LoadInstance(own, place)
            : season.localEventId > LastPassWithOwnLabel ? AssetsManager.LoadInstance($"{PassLabels}Common.prefab", place)
            : null;
    }
}
