/*
 * Watches the game for states that must not occur and reports them through Fault. Frame advances
 * the game by a sixtieth of a second and compares the player's purse with the last one seen.
 * CheckAtRest waits for the game to settle, asking Disorder again and again until it finds nothing
 * wrong or the time runs out. CheckHeartsGrew and IsSame judge what an absence or a restart may
 * change, with allowance for what the game may rightly give meanwhile.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GameAds;

namespace Tobrellan.Dev;

// What must hold in every frame, and what must hold when the game has come to rest.
sealed partial class Monkey
{
    const double RestSeconds = 25, SlowRestSeconds = 90;   // a sign-in asks one slow service after the other

    readonly record struct Purse(int Gold, int Diamonds, int Hearts, int Keys, int Stars, int Boosters);

    /// <summary>
    /// Null until the first reading, which therefore has nothing to be compared with.
    /// </summary>
    Purse? purse;

    static Purse PurseNow => new(
        PlayerRuntimeData.PlayerGolds(), PlayerRuntimeData.PlayerDiamons(), PlayerRuntimeData.PlayerEnergy(), PlayerRuntimeData.PlayerAllKeys(),
        PlayerRuntimeData.PlayerTickets(), PlayerRuntimeData.SaveDataRef?.PropInfos?.PropInfoNodes.Sum(prop => prop.Count) ?? 0);

    /// <summary>
    /// The five kinds left out do not count as open, so a map that shows only its bars and menus
    /// has no open panel.
    /// </summary>
    static List<WinBase> OpenPanels => [.. UIManager.WinDic.Values.Where(panel => panel.Live() is { IsOpened: true } and not (PlayerInfoPanel or MenuPanel or ActivityPanelNew or InteractionPanel or TargetLodingPanel))];

    void Frame()
    {
        Pupil.Nudge();
        Loop.Frame(1.0 / 60);
        // The purse is a record struct and compared by value, so the checks below run only in
        // frames in which some amount has changed.
        if (!isEquipped || !Global.GameInitialized || PurseNow is var now && now == purse)
            return;
        var isOnYacht = Scenes.Active.Name.StartsWith("Home", StringComparison.Ordinal);   // where tickets are spent
        // Keys may rise by one per frame and never fall: 3 may become 4, but not 5 or 2. Stars may
        // fall only on the yacht, and not below zero there. Gold, diamonds and hearts are free to
        // change.
        if (purse is { } before && (now.Keys < before.Keys || now.Stars < (isOnYacht ? 0 : before.Stars) || now.Keys > before.Keys + 1))
            Fault($"{before} became {now}");
        if (PlayerRuntimeData.SaveDataRef?.PropInfos?.PropInfoNodes.Find(prop => prop.Count < 0) is { } owed)
            Fault($"{owed.Count} of booster {owed.ID}");
        if (tells)
            Console.WriteLine($"    {now}");
        purse = now;
    }

    // Unlimited ones that were won are used by and by, and fill up the others.
    static bool HeartsMayBeGiven => PropManager.IsUseSuperHeart || PropManager.GetPropByType((int)Game.ConfigureTable.EItemType.IT_SuperHeart).Exists(PropManager.HaveProp);

    // A season with room for more hearts may begin or end meanwhile, and whoever buys its pass gets them at once.
    void CheckHeartsGrew(int before, int mostBefore, double secondsAway)
    {
        // The cast drops a heart that is only partly renewed. If one took 600 s, 1500 s away would
        // turn 2 hearts into 4.
        var (most, grown) = (Common.GetPlayerMaxEnergy(), before + (int)(secondsAway / Common.PlayerEnergyRenewSeconds));
        // With a steady maximum of 5 and grown at 4, anything from 4 to 5 passes; the one on top
        // allows for a heart that was already partly renewed. If the maximum has risen, a full set
        // passes too.
        var (fewest, highest) = (Math.Min(Math.Min(most, mostBefore), grown), most > mostBefore ? most : Math.Min(mostBefore, grown) + 1);
        // Whoever had more than the maximum before may keep it, hence the comparison with before
        // as well.
        if (PlayerRuntimeData.PlayerEnergy() is var now && (now < fewest || now > Math.Max(highest, before)) && !PropManager.IsUseSuperHeart)
            Fault($"{secondsAway} s away made {now} hearts of {before}");
    }

    /// <summary>
    /// Differences that are allowed are erased by copying the old values into now, so that the
    /// comparison at the end sees only the others. With gifts, boosters are no longer compared once
    /// golds and diamonds have not fallen.
    /// </summary>
    static bool IsSame(Belongings now, Belongings before, bool isChoosing, bool hasGifts)
    {
        // Furniture whose first look is still being chosen is paid back when the game ends.
        if (isChoosing && now.Tickets >= before.Tickets && now.Furniture >= before.Furniture - 1)
            now = now with { Tickets = before.Tickets, Furniture = before.Furniture };
        // Gifts of the day's wins and tasks that nobody took are paid the day after.
        if (hasGifts && now.Golds >= before.Golds && now.Diamonds >= before.Diamonds)
            now = now with { Golds = before.Golds, Diamonds = before.Diamonds, Boosters = before.Boosters };
        return now == before;
    }

    void CheckAtRest()
    {
        Tell("rests");
        run.Seconds(2);
        // Ends quietly at the first look without disorder. A passing disorder is no fault; only
        // one that is still found after the deadline is reported, and it is the latest that is
        // named.
        for (var end = Clock.Now + (trouble is { Fault: Services.NetFault.Slow } ? SlowRestSeconds : RestSeconds); Disorder() is { } disorder; run.Seconds(0.5))
        {
            if (Clock.Now < end)
                continue;
            var picture = Path.Combine(Path.GetTempPath(), $"monkey-{seed}-{done}.png");
            run.Shot(picture, 0.4f);
            Fault($"at rest in {Traveller.Look()}: {disorder}; picture in {picture}");
            return;
        }
    }

    /// <summary>What a player who does nothing would find wrong; null when all is well.</summary>
    public static string? Disorder()
    {
        // The order of the checks matters: the first that fails is the answer, and the later ones
        // rely on it, as when a changing scene ends the search before any panel is judged.
        var (open, onMap) = (OpenPanels, MainSceneManager.Instance.Live() is not null);
        if (Global.IsJumpingScene)
            return "the scene still changes";
        if (!UiInput.Enabled || TouchEventsManager.TouchEventsDict.Count > 0)
            return $"taps are locked by {Holders(TouchEventsManager.TouchEventsDict)}";
        if (onMap && open.Count == 0 && TouchEventsManager.MoveableDict.Count > 0)
            return $"the map is held by {Holders(TouchEventsManager.MoveableDict)}";
        if (AdScreen.IsPlaying || VoiceManager.allSoundPause)
            return "an advertisement still holds the sound";
        // A missing source counts as silence too, and so does one at a volume of 0.2 or less.
        if (VoiceManager.MusicState && (onMap || IsCooking) && VoiceManager.musicAudioSource is not { Playing: true, Volume: > 0.2f })
            return "the music is not heard";
        if (!VoiceManager.MusicState && VoiceManager.musicAudioSource is { Playing: true })
            return "the music plays though it is off";
        // Below the maximum the renewal must have started and also have time left on its clock.
        if (!PropManager.IsUseSuperHeart && PlayerRuntimeData.PlayerEnergy() < Common.GetPlayerMaxEnergy() && (!PlayerRuntimeData.IsStartRenewEnergy || Global.CurrPowerRevTime <= 0))
            return "no heart is on its way";
        if (open.Count > 0 && !open.Exists(panel => panel.Object.ShownInTree) && World.Find("LuckyWheelPanel") is null)   // hides the win panel and is none itself
            return "no open panel is seen";
        // Two cases are caught: a panel that is shown though not opened, and one whose animation
        // is still running. Panels that are no longer live match neither.
        if (UIManager.WinDic.Values.FirstOrDefault(panel => panel.Live() is not MenuPanel and ({ IsOpened: false, Object.ShownInTree: true } or { IsAnimationing: true })) is { } stranded)
            return $"{stranded.Name} is neither open nor closed";
        if (MultiPanelCtrl.Instance.GetPanelOpeningListCount() > 0
            || (MultiPanelCtrl.Instance.GetPanelShowListCount() > open.Count && World.Find("LuckyWheelPanel") is null))   // it lies on a closing win panel
            return "the queue waits for a panel that is not there";
        if (IsCooking && open.Find(panel => panel.mPanelImg is not null) is { } cover)
            return $"the level runs below {cover.Name}";
        // A level that is paused or over needs a panel through which the player can go on.
        if (GameLogicManager.InScene.Live() is not null && !IsCooking && open.Count == 0 && World.Find("LuckyWheelPanel") is null)
            return $"the level is {GameInstance.LevelCurrentStatus} without a panel";
        return onMap && open.Count == 0 ? TopBarDisorder() : null;
    }

    static string? TopBarDisorder()
    {
        // Controls lists only what can be hit at present, so a bar that exists but is covered
        // fails here as well.
        if (World.First<PlayerInfoPanel>() is not { } bar || !Controls().Exists(control => control.GetAbove<PlayerInfoPanel>() is not null))
            return $"the top bar cannot be pressed: {string.Join(", ", Above())}";
        if (!Controls().Exists(control => control.GetAbove<MenuPanel>() is not null))
            return "the menu is gone";
        List<Label> labels = [];
        bar.Object.AllBelow(labels);
        // Brings labels to bare numbers: "1,250" becomes 1250, and "3/5" becomes 3.
        string[] shown = [.. labels.Where(label => label.Object.ShownInTree).Select(label => label.Text.Replace(",", "").Split('/')[0])];
        // Gold and diamonds are taken as the panel has them, while hearts come from the player's
        // data.
        var own = PurseNow with { Gold = PlayerInfoPanel.SeenGolds, Diamonds = PlayerInfoPanel.SeenDiamonds };
        // Each amount only has to appear on some label, no matter which. Unlimited hearts waive
        // the whole comparison, not just that of the hearts.
        return new[] { own.Gold, own.Diamonds, own.Hearts }.All(amount => shown.Contains($"{amount}")) || PropManager.IsUseSuperHeart
            ? null
            : $"the top bar shows {string.Join(' ', shown)} for {own}";
    }

    /// <summary>
    /// Names for each control of the bar what would catch a tap at its place, which shows in the
    /// message what covers it. Without a bar the list is empty.
    /// </summary>
    static IEnumerable<string> Above()
    {
        List<Control> controls = [];
        World.First<PlayerInfoPanel>()?.Object.AllBelow(controls);
        return controls.Select(static control => $"{control.Object.Name} {(control.Enabled ? "" : "off, ")}{(control.Usable ? "" : "unusable, ")}below {UiInput.ControlAt(Headless.PlaceOf(control.Object))?.Name ?? "nothing"}");
    }

    public static string Holders(Dictionary<TouchEventsType, List<string>> locks) => string.Join(' ', locks.Select(held => $"{held.Key} {string.Join(' ', held.Value)}"));
}
