using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Dev;

/// <summary>A player between two levels: looks at what lies on top, and taps what leads on.</summary>
sealed class Traveller(Headless run, GameLogicManager? finished, Dictionary<int, int> defeats, int trip = 0)
{
    const double Patience = 240;
    const int Enough = 3;   // taps on the same thing, within ten seconds in which nothing changes

    // By the names of buttons, the most wanted first
    static readonly string[] onwards = ["LocalLoginBtn", "BtnSkip", "GreenBtn", "StopBtn", "TutorialPanel4", "TutorialPanel", "GameFailPanelTutorial(Clone)", "Back", "Quset", "Pay", "OpenBtn", "InstallBtn", "PlayBtn", "ConfirmBtn"];
    static readonly string[] away = ["Close", "closebtn", "Exit", "Cancel", "CanCel", "Ok", "OK", "Confirm", "Claim", "Return", "continue", "Continue", "ResetBtn", "LeaveBtn"];
    static readonly string[] videos = ["AdsBtn", "AdBtn", "Film", "Video"];
    static readonly string[] never = ["Quit", "Delete", "ReturnMain"];

    readonly Dictionary<SceneObject, int> taps = [];
    readonly List<Button> all = [];
    readonly HashSet<SceneObject> considered = [];   // offers that were taken
    readonly bool likesVideos = trip % 4 == 3, isInAHurry = trip % 7 == 6;
    bool hasShopped, isBoarding, hasBeenAboard;
    string place = "";
    double tryAgain;

    /// <summary>Sees to the guild on the way; without one the player stays out of guilds.</summary>
    public Guildmate? Guildmate { get; init; }

    bool InKitchen => GameLogicManager.InScene is Kitchen kitchen && !ReferenceEquals(kitchen, finished) && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning && !Global.IsJumpingScene;

    /// <summary>From wherever the player is into the next level. False when that needs a heart and none is left.</summary>
    public bool GoToKitchen() => GoOn(() => InKitchen);

    /// <summary>The same until something else has happened.</summary>
    public bool GoOn(Func<bool> isThere)
    {
        var end = Clock.Now + Patience;
        while (!isThere())
        {
            if (Clock.Now > end)
                throw new TimeoutException($"The way to the next level ends here: {Describe()}");
            if (IsOpen("EnergyBuyPanel") && PlayerRuntimeData.PlayerEnergy() == 0)
                return false;
            if (Look() != place || Clock.Now > tryAgain)
            {
                (place, tryAgain) = (Look(), Clock.Now + 10);
                taps.Clear();
            }
            if (Furnisher.IsAboard)
            {
                new Furnisher(run).Visit();
                (end, hasBeenAboard) = (Clock.Now + Patience, true);
            }
            else if (!Global.IsJumpingScene && !AdScreen.IsPlaying && UiInput.Enabled)
            {
                Act();
            }
            run.Seconds(0.5);
        }
        return true;
    }

    public static string Look() => Scenes.Active.Name + " " + string.Join(' ', UIManager.WinDic.Where(pair => pair.Value.Live() is { IsOpened: true }).Select(pair => pair.Key));

    static bool IsOpen(string panel) => UIManager.CheckPanelOpeningByName(panel);

    // The stars of a festival's cycle are still moving.
    static bool IsCelebrating => World.First<ActivityMapRepeatPanel>() is { IsOpened: true, playBtn.Usable: false } && !IsOpen("RewardsPanel");

    // Upgrades first: what has been delivered, then what is recommended next. For that the gold is saved.
    SceneObject? Shopping(List<SceneObject> seen)
    {
        if (World.First<DeviceUpgradePanel>() is not { IsOpened: true } shelves)
            return !hasShopped && IsOpen("LevelSelectPanel") ? seen.Find(button => button.Name == "UpgradeBtn") : null;
        hasShopped = true;
        if (!seen.Contains(shelves.CloseBtn!.Object))
            return null;
        var cards = shelves.DeviceObjList.Concat<UpgradableObject>(shelves.IngredientObjList).Where(card => card.ItemLevel < card.MaxLevel && !card.LockBtn.Shown).ToList();
        var next = cards.Find(card => Shows(card, "InstallNode"))
            ?? (cards.Where(card => !Shows(card, "DeliveryNode")).MinBy(card => card.GetOrderValue(2)) is { } best && best.CostGold <= PlayerRuntimeData.PlayerGolds() ? best : null);
        return next is null ? null : next.UObject!.ShownInTree ? next.UObject : next.Object.GetAbove<Toggle>()!.Object;
    }

    static bool Shows(UpgradableObject card, string part) => card.UObject!.Child(part)!.Shown;

    SceneObject? Offer(List<SceneObject> seen) => seen.Find(button =>
        (button.Parent?.Name == "PropBubble" || (likesVideos && videos.Any(button.Name.Contains)) || (isInAHurry && button.Name == "Diamonds" && PlayerRuntimeData.PlayerDiamons() > 10)) && considered.Add(button));

    SceneObject? ToTheYacht(List<SceneObject> seen) =>
        hasBeenAboard || MainSceneManager.Instance == null || !Furnisher.IsWorthAVisit ? null
        : seen.Find(button => button.Name == "ShipBtn") ?? (IsOpen("LevelSelectPanel") ? seen.FindLast(IsWayOut) : null);

    SceneObject? ToTheGuild(List<SceneObject> seen) =>
        MainSceneManager.Instance == null || Guildmate is not { IsDue: true } ? null
        : seen.Find(LeadsToGuild) ?? (IsOpen("LevelSelectPanel") ? seen.FindLast(IsWayOut) : null);

    // The card game has a button of that name, too.
    static bool LeadsToGuild(SceneObject button) => button.Name == "GuildBtn" && button.Path.Contains("MenuPanel");

    // After two defeats in a row another level.
    bool IsWanted(SceneObject button, string name) =>
        button.Name == name && (name != "PlayBtn" || !IsOpen("GameFailPanel") || defeats.GetValueOrDefault(PlayerRuntimeData.PlayerSelectedLevel) < 2)
        && (name != "OpenBtn" || !IsOpen("ChristmasSignPanel") || considered.Add(button));   // a calendar has many doors

    void Act()
    {
        var seen = Seen();
        if (UpgradableObject.IsUpgrading || isBoarding && Global.IsCityCameraMoving || IsCelebrating)
            return;
        if (World.First<TheEarthCtrl>() is { } globe)
        {
            ChooseCity(globe);
            return;
        }
        var next = Offer(seen) ?? ToTheYacht(seen) ?? ToTheGuild(seen) ?? Shopping(seen) ?? onwards.Select(name => seen.Find(button => IsWanted(button, name))).FirstOrDefault(button => button is not null);
        if (next is null && (WayOnwards() ?? NextLevel() ?? World.Find("QusetBG/Quset")) is { } level)
        {
            if (seen.Contains(level))
                next = level;
            else if (!seen.Exists(IsWayOut))
            {
                var place = Headless.PlaceOf(level);
                DragMap(place);   // off the screen, or below a button that stays
                if (Vector2.Distance(place, Headless.PlaceOf(level)) < 5)
                    run.Turn(1);   // the map ends here: from nearer there is more room
                return;
            }
        }
        next ??= seen.FindLast(IsWayOut);
        if (next is { Name: "ConfirmBtn", Parent.Name: "ChangeDecorationNode" } && !considered.Add(next))
            next = seen.Find(button => button.Name == "CancelBtn");   // he cannot pay for it
        if (next is null)
            return;
        isBoarding = next.Name == "ShipBtn";
        taps[next] = taps.GetValueOrDefault(next) + 1;
        run.Tap(Headless.PlaceOf(next));
        if (LeadsToGuild(next))
            Guildmate?.Visit(run);
    }

    // The globe on the map, once the tour goes on somewhere else
    static SceneObject? WayOnwards() =>
        WorldTour.NextIsDue || PlayerRuntimeData.GetLastActiveCity() < WorldTour.Newest ? MainSceneManager.Instance.Live()?.TellurionGo?.Child("TellurionBtn") : null;

    // A voyage needs no tap, unless the game was ended on the way.
    void ChooseCity(TheEarthCtrl globe)
    {
        if (globe is { CanTouch: true, isMoving: false })
            run.Tap(Headless.PlaceOf(World.First<WorldMapPanel>()!.CityItemList[WorldTour.Newest - 1].Object));
    }

    // What can be pressed now
    List<SceneObject> Seen()
    {
        all.Clear();
        World.All(all);
        return [.. all.Where(button => button is { IsActive: true, Usable: true } && !never.Any(button.Object.Name.Contains)).Select(button => button.Object)
            .Where(thing => taps.GetValueOrDefault(thing) < Enough && CanBeHit(thing))];
    }

    public static bool CanBeHit(SceneObject control) => Headless.PlaceOf(control) is var point && IsOnScreen(point) && UiInput.ControlAt(point) == control;

    // Some panels close wherever they are tapped. A message with nothing to decline has only its "OK".
    static bool IsWayOut(SceneObject button) => away.Any(button.Name.Contains) || button.Name.EndsWith("BG", StringComparison.Ordinal) || button.Get<WinBase>() is not null
        || button.GetAbove<GeneralPopUpDialog>() is { CloseBtnnew.Object.Shown: false };

    static bool IsOnScreen(Vector2 point) => point.X is > 20 and < Screen.Width - 20 && point.Y is > 20 and < Screen.Height - 20;

    /// <summary>A level without stars, else one that still has a key, else the one with the fewest stars.</summary>
    SceneObject? NextLevel()
    {
        if (GeneralMapSceneManagerBase.instance.Live() is { } street)
            return street.restaurantCtrls.Find(restaurant => restaurant.restaurantId == street.currentSelectedRestaurantId && !restaurant.CheckNeedShowClose())?.playButton?.Object is { ShownInTree: true } play
                ? play : World.Find("ReturnBtn");   // home, when all is won or closed
        if (ActivitySceneManager.instance.Live() is { } land)
            return FestivalActivityData.Instance.GetActivityRestaurantIsRepeat(-1) ? land.RepeatManager!.RepeatBtn.Object : land.GetLevelBtn(FestivalActivityData.Instance.GetActivityRestaurantPreSelectMaxLevel(-1));
        if (MainSceneManager.Instance.Live() is not { } map)
            return null;
        var open = map.levelBtns.Values.Where(button => !button.Islock && PlayerRuntimeData.GetCityLevelStatus(button.level) is >= 1 and <= 3);
        return open.OrderBy(button => defeats.GetValueOrDefault(button.level) / 2)
            .ThenBy(button => PlayerRuntimeData.GetCityLevelStatus(button.level) == 1 ? 0 : button.ContainsLevelKey() ? 1 : 2)
            .ThenBy(button => PlayerRuntimeData.GetCityLevelStatus(button.level)).ThenBy(button => button.level).FirstOrDefault()?.Object;
    }

    void DragMap(Vector2 wanted)
    {
        var middle = Screen.Size / 2;
        var way = Vector2.Clamp(middle - wanted, new Vector2(-900, -400), new Vector2(900, 400));
        var from = middle - (way / 2);
        for (var step = 1; step < 8 && UiInput.ControlAt(from) is not null; step++)   // a finger on a button does not move the map
            from.X = middle.X - (way.X / 2) + (step % 2 == 0 ? step : -step) * 60;
        run.Drag(from, from + way, 0.4);
    }

    string Describe()
    {
        var picture = Path.Combine(Path.GetTempPath(), $"journey-{Environment.ProcessId}.png");
        run.Shot(picture, 0.5f);
        taps.Clear();
        var level = NextLevel();
        return $"{Look()}; next level {level?.Name} at {(level is null ? default : Headless.PlaceOf(level))}; to be pressed: {string.Join(' ', Seen().Select(button => button.Name))}; touch {(UiInput.Enabled ? "on" : $"off by {Monkey.Holders(TouchEventsManager.TouchEventsDict)}, lesson {BeginnerGuideManager.Instance.CurrentID}")}; map held by {string.Join(' ', TouchEventsManager.MoveableDict.Values.SelectMany(keys => keys))}; picture in {picture}";
    }
}
