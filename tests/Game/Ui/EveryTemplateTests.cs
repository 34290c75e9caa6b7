/*
 * Checks the names by which code, templates, clips and content refer to each other, and opens the
 * panels in a running game. The lookup and event tests start no run of their own: AllObjects
 * collects the objects of the templates, and these are compared with paths found in the source
 * text and with calls named in the rig files. The panel tests start a headless run for each case
 * and dispose it at the end. The lists at the top hold the exceptions, so a new panel or template
 * part may need an entry there.
 */
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Ui;

/// <summary>Code and content know each other only by names. A name that one of them misspells fails silently in the game.</summary>
public partial class EveryTemplateTests : GameTest
{
    /// <summary>
    /// These are opened inside a running level instead of on the map. Three of them also stand in
    /// staysOpen, since the two lists answer different questions.
    /// </summary>
    static readonly string[] panelsOfALevel =
        ["TargetLodingPanel", "InteractionPanel", "PauseBgPanel", "EnterReturnMainPanel", "RestaurantBuyPropPanel", "GameFailReasonPanel", "WaitFinishPanel", "GameFailPanel", "GameWinPanel", "GameFailGiftShopPanel"];

    // Esc is no answer to them, takes another way or only hurries them. Those of a level lie below the pause.
    static readonly string[] staysOpen =
    [
        "ActivityRewardPanel", "AgeGateDialog", "BusynessDialog", "BusynessDialogNew", "DFinderPanel", "DeleteTipsPanel", "FilesErrorPanel",
        "GameFailReasonPanel", "GameProgressReplaceDialog", "GuildConfirmPanel", "GuildTournamentIntroduce", "GuildTournamentReward", "InteractionPanel", "MessageBox",
        "RewardsPanel", "SaveErrorPanel", "SpecialRewardsPanel", "TargetLodingPanel", "WatchAdsRewardsPanel",
    ];

    // Parts that code uses where a template has them, and none has yet
    static readonly HashSet<string> optional =
    [
        "meatcenter", "Held", "ChangeSide", "SPAni_2", "normalSpAni", "animRender", "burntSmoke", "Armature",   // of other kitchens
        "Shadow", "blueBtnPS/Bottom", "blueBtnPS/Top/baibian",   // of other maps, or put in by code
        "beijing/dimian/Wave", "AnimPos/OkBtn", "Anim",
    ];

    static string Top => BakeOptions.FindRoot();

    /// <summary>
    /// Builds a new object at each access, so a loop should keep it in a local, as the clip test
    /// does.
    /// </summary>
    static ContentNames Names => new(Path.Combine(Top, "content"));

    /// <summary>
    /// NUnit reads this source while it gathers the tests, before any set-up has run, so it may
    /// rely only on the content folder. Each name becomes a test case of its own.
    /// </summary>
    static IEnumerable<string> Panels() => Names.All.Where(name => name.StartsWith("UIWindow/"))
        .Select(file => Path.GetFileNameWithoutExtension(file)).Where(name => name is not ("reformBtn" or "MailBoxMail" or "MailBoxItem" or "HomeItemSkinDialog" or "HomePetReplaceDialog" or "YachtItemLockHintPanel")).Append("DeviceUpgradePanel_2").Order();

    [TestCaseSource(nameof(Panels))]
    public void EveryPanelOpensInARunningGameAndClosesByEsc(string name)
    {
        Assets.Open(Bakery.EnsureReady());
        using var run = Headless.Start(1);
        if (panelsOfALevel.Contains(name))
        {
            PlayerStand.Start(run);
            Dev.Level.Enter(run, 10010011);
        }
        else
        {
            PlayerStand.EnterMap(run, "en", 24);
        }
        // If PanelStand.Open returns null, the panel is looked up by name among those that already
        // exist.
        var panel = PanelStand.Open(name) ?? UIManager.GetExistencePanelByName<WinBase>(name);
        Assert.That(panel.Live()?.Object.ShownInTree, Is.True);
        run.Seconds(1);
        run.Travel(TimeSpan.FromHours(13));   // past midnight
        var before = Clocks();
        run.Seconds(2);
        // Texts of equal length compare like numbers: 00:59:58 to 00:59:56 passes, 00:10 to 00:12
        // fails. A clock that is new since the first look, or whose text changed its length, is
        // left out.
        Assert.That(Clocks().Where(clock => before.TryGetValue(clock.Key, out var text) && text.Length == clock.Value.Length && string.CompareOrdinal(clock.Value, text) > 0), Is.Empty, "no clock runs up");
        run.Key(Key.Escape);
        run.Seconds(2);
        // Works both ways: a panel listed in staysOpen fails if Esc closes it, and one that is not
        // listed fails if it stays. A null from Live() counts as closed.
        Assert.That(panel.Live() is { IsOpened: true, Object.ShownInTree: true }, Is.EqualTo(staysOpen.Contains(name)), "Esc closes it");

        // Keyed by the Countdown itself, so that both looks can be matched clock by clock. One
        // without a label counts as empty text.
        Dictionary<Countdown, string> Clocks()
        {
            List<Countdown> clocks = [];
            panel.Live()?.Object.AllBelow(clocks);
            return clocks.ToDictionary(clock => clock, clock => clock.Get<Label>()?.Text ?? "");
        }
    }

    [TestCase("AchievementPanel")]
    [TestCase("FacebookFriendDialog")]
    [TestCase("MailBoxPanel")]
    [TestCase("PersonalInfoDialog")]
    [TestCase("SettingPanel")]
    [TestCase("ShopPanel")]
    public void WhoLeavesAPanelFromItsLastTabFindsTheFirstAgain(string name)
    {
        Assets.Open(Bakery.EnsureReady());
        using var run = Headless.Start(1);
        PlayerStand.EnterMap(run, "en", 24);
        // Each opening shifts the pair: if tab 0 is on at first, it reads (0, 0) after the first
        // opening, and after the second the left value is the tab of the first and the right value
        // that of the second.
        var (first, last) = (0, 0);
        for (var opening = 1; opening <= 2; opening++)
        {
            var panel = PanelStand.Open(name)!;
            run.Seconds(2);
            List<Toggle> tabs = [];
            panel.Object.AllBelow(tabs);
            // Toggles without a Choice are plain switches, not tabs.
            tabs.RemoveAll(tab => tab.Choice is null);
            (first, last) = (last, tabs.FindIndex(tab => tab.IsOn));
            // The tab that was on has been noted already; this tap leaves the panel on its last
            // tab, which the next opening must not keep.
            run.Tap(Headless.PlaceOf(tabs[^1].Object));
            Assert.That(tabs[^1].IsOn);
            run.Key(Key.Escape);
            run.Seconds(2);
        }
        Assert.That(last, Is.EqualTo(first));
    }

    [Test]
    public void EveryChildThatCodeLooksUpIsInATemplate()
    {
        var objects = AllObjects();
        List<string> missing = [];
        foreach (var file in Directory.GetFiles(Path.Combine(Top, "src/Game"), "*.cs", SearchOption.AllDirectories))
        {
            // Cuts at the first dot, so a class split into Name.cs and Name.Part.cs gives the same
            // name for both.
            var className = Path.GetFileName(file).Split('.')[0];
            // Objects that carry the class or one derived from it, so a path in a base class may
            // be satisfied by the template of a derived one.
            var owners = objects.FindAll(thing => Parts(thing).Exists(part => IsA(part.GetType(), className)));
            foreach (Match lookup in Lookups().Matches(File.ReadAllText(file)))
            {
                var path = lookup.Groups["path"].Value;
                // A class that no template uses yet has nothing to look at; a path below some other object must lead somewhere at least.
                var starts = lookup.Groups["other"].Success ? objects : owners;
                // One start with the child is enough; the path need not exist in each template
                // that uses the class. Paths with (Clone) are skipped because such names arise
                // only at run time.
                if (owners.Count > 0 && !path.Contains("(Clone)") && !starts.Exists(start => start.Child(path) is not null) && !optional.Contains(path))
                    missing.Add($"{className}: {path}");
            }
        }
        Assert.That(string.Join('\n', missing.Distinct().Order()), Is.Empty);
    }

    [Test]
    public void EveryClipEventReachesAnOperation()
    {
        var objects = AllObjects();
        List<string> unheard = [];
        var names = Names;
        foreach (var file in names.All.Where(name => name.StartsWith("rigs/")))
        {
            var clips = $"rigs/{Path.GetFileNameWithoutExtension(file)}";
            // The first of the three components that names a file decides which clips the object
            // plays.
            var players = objects.FindAll(thing => (thing.Get<ClipPlayer>()?.File ?? thing.Get<StateClips>()?.File ?? thing.Get<Rig>()?.File) == clips);
            // If no object plays the rig, the list of players is empty and each call in the file
            // is reported.
            unheard.AddRange(XDocument.Load(Path.Combine(Top, "content", names.PlaceOf(file)!)).Descendants("event").Attributes("call")
                .Where(call => !players.Exists(player => Hears(player, call.Value))).Select(call => $"{clips}: {call.Value}"));
        }
        Assert.That(unheard, Is.Empty);
    }

    /// <summary>
    /// Climbs from the player to the root and stops at the first object with a part that has such a
    /// member. GetMember finds public members only, so a private method does not count as heard.
    /// </summary>
    static bool Hears(SceneObject? place, string operation) =>
        place is not null && (Parts(place).Exists(part => part.GetType().GetMember(operation).Length > 0) || Hears(place.Parent, operation));

    static List<SceneObject> AllObjects()
    {
        ShareTables();
        List<SceneObject> objects = [];
        // This does more than check: the list fills through Add while CheckAll runs, so without
        // this line the method would return nothing.
        Assert.That(Templates.CheckAll(Add), Is.Empty);
        return objects;

        // Adds the object before its children and goes down through the whole tree.
        void Add(SceneObject thing)
        {
            objects.Add(thing);
            for (var i = 0; i < thing.Count; i++)
                Add(thing[i]);
        }
    }

    static List<Component> Parts(SceneObject thing)
    {
        List<Component> parts = [];
        thing.GetAll(parts);
        return parts;
    }

    /// <summary>
    /// Compares the bare class name, without its namespace, up the chain of base types.
    /// </summary>
    static bool IsA(Type? type, string name) => type is not null && (type.Name == name || IsA(type.BaseType, name));

    /// <summary>
    /// Child("BG") and Object.Child("BG") count as lookups on the class's own object;
    /// panel.Child("BG") fills the group "other". Only a plain literal as the sole argument
    /// matches, so composed paths are not checked.
    /// </summary>
    [GeneratedRegex("""(?:(?<![.\w])(?:Object\.)?|(?<other>\.))(?:Child|FindComponentInPath<\w+>)\("(?<path>[^"]+)"\)""")]
    private static partial Regex Lookups();
}
