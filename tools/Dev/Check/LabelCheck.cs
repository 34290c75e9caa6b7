/*
 * Puts every translation into the labels where it may stand and measures whether it fits. Labels
 * come from templates, from panels opened in a running game and from whole scenes; WordFinder
 * tells from the English words which texts belong there. Note collects label and text in a list,
 * and TryAll then goes through the languages, records faults and empties the list. TryAll has to
 * run while the labels still exist, so it is called before a panel is destroyed or a template is
 * let go. Three games run in turn: title and map, a level, and the chat.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// Every text must fit where it stands in every language: not cut, and large enough to read. Looks at what templates name, and at
/// what code has written into each panel that opens in a running game.
/// </summary>
sealed class LabelCheck : ICheck
{
    const float Smallest = 22;      // canvas units
    const float Bearable = 0.06f;   // what may stick out, as a share of the box
    const int Level = 10010011, Reached = 25;
    const string Chat = "Guild/Chat/GuildChat";

    static readonly string[] panelsOfALevel =
        ["TargetLodingPanel", "InteractionPanel", "PauseBgPanel", "EnterReturnMainPanel", "RestaurantBuyPropPanel", "GameFailReasonPanel", "WaitFinishPanel", "GameFailPanel", "GameWinPanel", "GameFailGiftShopPanel"];

    // Show words of their own.
    static readonly HashSet<string> untranslated = ["DebugDlg", "LanguagePanel"];

    /// <summary>
    /// A set, since the same fault can turn up by several ways; it is reported once, in a fixed
    /// order, at the end of Run.
    /// </summary>
    readonly SortedSet<string> faults = new(StringComparer.Ordinal);
    /// <summary>
    /// Kept for the whole run, so a label already tried with a text at the same size is not tried
    /// again.
    /// </summary>
    readonly HashSet<string> seen = [];
    /// <summary>
    /// Waits for TryAll, which measures all of these under one language before it switches to the
    /// next.
    /// </summary>
    readonly List<(string Place, Label Label, Translations Words)> found = [];
    /// <summary>
    /// Made only after the first game has started, because its constructor reads the loaded tables.
    /// </summary>
    WordFinder words = null!;

    public void Run(Action<string> report)
    {
        using (var run = Headless.Start())
        {
            PlayerStand.Start(run, "en", Reached);
            words = new WordFinder();
            LookAtTemplates();
            LookAtAll("title");
            PlayerStand.EnterMap(run, "en", Reached);
            LookAtAll("map");
            foreach (var panel in Panels().Except(panelsOfALevel).Except(untranslated))
                LookAt(run, panel);
        }
        using (var run = Headless.Start())
        {
            PlayerStand.Start(run);
            Dev.Level.Enter(run, Level);
            LookAtAll("kitchen");
            foreach (var panel in panelsOfALevel)
                LookAt(run, panel);
        }
        using (var run = Headless.Start())
        {
            foreach (var step in Stage.All().Find(static stage => stage.Name == Chat)!.Begin(run).Take(2))
                step.Run();
            LookAtAll("chat");
        }
        foreach (var fault in faults)
            report(fault);
    }

    public static IEnumerable<string> Panels() =>
        new ContentNames(Path.Combine(Project.Root, "content")).All.Where(name => name.StartsWith("UIWindow/", StringComparison.Ordinal)).Select(file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal);

    void LookAtTemplates()
    {
        var stage = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Medium);
        Templates.CheckAll(root =>
        {
            List<UIText> told = [];
            root.AllBelow(told, hidden: true);
            var tips = root.Child("TipsTxt")?.Get<Label>();
            if ((tips is null && !told.Exists(text => text.Key != 0)) || root.Box is null)
                return;
            // Under the canvas the template gets laid out as a panel would be; it is taken off
            // again once its labels are measured.
            root.SetParent(stage);
            foreach (var text in told)
            {
                if (text.Key != 0 && text.Object.Get<Label>() is { } label)
                    Note(root.Name, label, words.Translations(text.Key));
            }
            // The loading screen picks among many tips, so its one label is tried with each of
            // them.
            foreach (var tip in tips is null ? [] : LanguageManager.Instance.GetTipsLanguageIdList())
                Note("loading screen", tips!, words.Translations(tip));
            TryAll();
            root.SetParent(null);
        });
    }

    void LookAt(Headless run, string name)
    {
        // Remembers what was open, so that afterwards the panel and whatever it opened itself are
        // closed, but nothing that was there before.
        var others = UIManager.WinDic.Keys.ToHashSet();
        var panel = PanelStand.Open(name) ?? UIManager.GetExistencePanelByName<WinBase>(name);
        // Gives the panel's code time to write its words; a panel that has closed itself by then
        // is passed over.
        run.Seconds(1.2);
        if (panel.Live() is null)
            return;
        List<Label> labels = [];
        panel!.Object.AllBelow(labels, hidden: true);
        LookAt(name, labels);
        if (panel is BeginnerGuidePanel lessons)
            LookAtLessons(lessons);
        TryAll();
        foreach (var opened in UIManager.WinDic.Where(opened => !others.Contains(opened.Key)).Select(opened => opened.Value).ToArray())
            opened.Live()?.Object.Destroy();
        run.Frames(2);
    }

    void LookAtAll(string place)
    {
        List<Label> labels = [];
        World.All(labels);
        LookAt(place, labels);
        TryAll();
    }

    void LookAt(string place, List<Label> labels)
    {
        foreach (var label in labels)
        {
            foreach (var translations in words.InPlaceOf(label.Text))
                Note(place, label, translations);
        }
    }

    void LookAtLessons(BeginnerGuidePanel panel)
    {
        var steps = CDManager.Data<TutorialInfoTable>();
        foreach (var id in steps.TutorialInfo.Select(static step => step.id))
        {
            // Lesson texts are not on screen yet, so each is tried in the label that would show
            // it: the bubble for the two bubble actions, the bottom dialog for the rest. Steps
            // without a text are left out.
            var isBubble = steps.GetActionType(id) is TriggerAction.BubbleDialog or TriggerAction.LongPressTipsForBubble;
            if (steps.GetDialogueContentID(id) is > 0 and var text)
                Note($"lesson {id}", isBubble ? panel.BubbleText : panel.BottomDialogTxt, words.Translations(text));
        }
    }

    void Note(string place, Label label, Translations translations)
    {
        // Boxes of one unit or less have no real room to measure, and labels that grow with their
        // words can't overflow. The size is part of the key, so the same text in a box of another
        // size is looked at again. Adding to the set comes last, so that only labels which are
        // really tried count as seen.
        if (label.Object.Box is { Size: { X: > 1, Y: > 1 } } box && !Grows(label.Object) && seen.Add($"{place}/{label.Object.Name} {translations.Id} {box.Size}"))
            found.Add((place, label, translations));
    }

    // Each language has its own fonts and its own way to break lines.
    void TryAll()
    {
        // Taken before the first translation is written. A label may be listed several times with
        // different texts, and each entry must remember what it said at the start.
        var before = found.ConvertAll(static one => one.Label.Text);
        // LanguageNum only marks the end of the languages. With nothing found, no language is
        // tried.
        foreach (var language in found.Count == 0 ? [] : Enum.GetValues<LanguageType>().Where(static language => language < LanguageType.LanguageNum))
        {
            Speak(language);
            foreach (var (place, label, translations) in found)
            {
                label.Text = translations.Texts[language];
                if (Fault(label, label.Object.Box!.Size) is { } fault)
                    faults.Add($"{place}/{label.Object.Name}: text {translations.Id} in {language} {fault}: \"{label.Text.ReplaceLineEndings(" ")}\"");
            }
        }
        // WordFinder recognises labels by their English words, so the game has to speak English
        // again, and the labels have to say their old text, before anything else is looked at.
        Speak(LanguageType.English);
        foreach (var ((_, label, _), text) in found.Zip(before).Reverse())
            label.Text = text;
        found.Clear();
    }

    static void Speak(LanguageType language)
    {
        LanguageManager.Instance.CurrentLanguage = language;
        LanguageManager.Instance.ChangeLanguageDic();
    }

    // It is as wide as its words.
    static bool Grows(SceneObject thing) => thing.Get<Fit>() is { Width: true } || thing.Parent?.Get<Row>() is { ControlWidth: true };

    /// <summary>
    /// Gives the first fault that applies, or null. In a box of 200 by 50, an excess of 10 by 8 is
    /// 0.05 and 0.16 and passes, as the limits are 0.06 across and 0.18 down; an excess of 14
    /// across is 0.07 and counts as cut. A label whose largest size is already below Smallest is
    /// not blamed for shrinking.
    /// </summary>
    static string? Fault(Label label, Vector2 room)
    {
        var excess = label.Excess / room;
        return label.FittedSize < Smallest && label.MaxSize >= Smallest ? $"shrinks to {label.FittedSize}"
            : excess.X > Bearable || excess.Y > Bearable * 3 ? $"is cut by {excess.X:P0} and {excess.Y:P0}"
            : label.CutsWords ? "breaks a word"
            : null;
    }
}
