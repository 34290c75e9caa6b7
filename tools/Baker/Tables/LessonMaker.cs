using System.Text;
using System.Xml.Linq;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Baker.Tables.LessonFile;

namespace Tobrellan.Baker.Tables;

/// <summary>Turns lessons into the steps of the tutorial table, and their words into texts.</summary>
sealed class LessonMaker(TableSet set, List<LessonFile> files)
{
    const int MostSteps = 20;
    const int MostLetters = 110;
    const int EnglishLine = 44, ChineseLine = 20;
    const int FirstTextOfNumbered = 90_000_000;
    const string Urging = "\n<color=#B92C3A>{0}</color>";

    static readonly char[] sentenceEnds = ['.', '!', '?', '。', '！', '？'];
    static readonly string[] ofLesson = ["name", "on", "group", "known", "panel", "guests", "replaces", "like", "en", "zh", "off", "reuse"];
    static readonly string[] ofStep = ["id", "on", "en", "zh", "also", "delay", "seconds", "pause", "dark", "shape", "hand", "keep", "show"];

    /// <summary>What a step asks of the player, by the attribute that names its target.</summary>
    sealed record Deed(FinishCondition Finish, HandType Hand, bool Pauses = true);

    static readonly Dictionary<string, Deed> deeds = new()
    {
        ["look"] = new(FinishCondition.ClickWin, HandType.None),
        ["click"] = new(FinishCondition.ClickBtn, HandType.Click),
        ["twice"] = new(FinishCondition.ClickBtn, HandType.DoubleClick),
        ["offer"] = new(FinishCondition.ClickAreaOrGo, HandType.Click),
        ["hold"] = new(FinishCondition.ClickBtn, HandType.LongTouch),
        ["slide"] = new(FinishCondition.DragSliderToMax, HandType.DragSlider),
        ["wait"] = new(FinishCondition.AutoCloseWin, HandType.None, Pauses: false),
        ["rub"] = new(FinishCondition.WaitExternalTrigger, HandType.DragSlider, Pauses: false),
    };

    enum Show { vez, bubble, stars, slider, name }

    enum Shape { round, box }

    public void Add()
    {
        foreach (var file in files)
            foreach (var lesson in file.Lessons)
                Add(file, lesson);
    }

    void Add(LessonFile file, XElement lesson)
    {
        file.AllowOnly(lesson, ofLesson);
        var model = Text(lesson, "like") is not "" and var like ? Find(file, lesson, like) : (file, lesson);
        var steps = model?.File.Children(model.Value.Lesson, "step") ?? [];
        if (Text(lesson, "name") == "" || Text(lesson, "on") == "" || steps.Count is 0 or > MostSteps)
        {
            file.Wrong(lesson, $"a lesson has a name, an \"on\" and 1 to {MostSteps} steps");
            return;
        }

        List<TutorialInfo> rows = [];
        foreach (var (place, step) in steps.Index())
        {
            var row = Row(model!.Value.File, step, IdOf(file, lesson, place));
            Join(file, lesson, row, rows.LastOrDefault(), step);
            rows.Add(row);
            set.Add(nameof(TutorialInfo), row, file.Path, LineOf(step.Parent == lesson ? step : lesson));
            if (place == 0 && Text(lesson, "en") != "")
                AddWords(file, lesson, row);
            else
                AddWords(model.Value.File, step, row);
        }
        rows[^1].rollback = (int)RollBack.Save;
        Head(file, lesson, rows);
    }

    // Saves remember steps by these numbers, so they must come out the same for ever.
    static int IdOf(LessonFile file, XElement lesson, int place)
    {
        if (lesson.Elements().ElementAtOrDefault(place) is { } step && file.Number(step, "id") is not 0 and var given)
            return given;
        var hash = 2166136261;
        foreach (var letter in Encoding.UTF8.GetBytes($"{file.Region} {Text(lesson, "name")}"))
            hash = (hash ^ letter) * 16777619;
        return TutorialInfoTable.FirstOwnId + ((int)(hash % 50_000_000) * MostSteps) + place;
    }

    // "firewood" is a lesson of this file or of a feature, "28/firewood" one of restaurant 28.
    (LessonFile File, XElement Lesson)? Find(LessonFile from, XElement asker, string name)
    {
        var (regions, own) = name.Split('/') is [var number, var rest] ? ((int[])[(int)from.Parse(asker, number)], rest) : ([from.Region, 0], name);
        foreach (var file in regions.SelectMany(region => files.Where(file => file.Region == region)))
            if (file.Lessons.Find(lesson => Text(lesson, "name") == own) is { } found)
                return (file, found);
        from.Wrong(asker, $"there is no lesson \"{name}\"");
        return null;
    }

    static TutorialInfo Row(LessonFile file, XElement step, int id)
    {
        file.AllowOnly(step, ofStep.Concat(deeds.Keys));
        var named = deeds.Keys.Where(name => step.Attribute(name) is not null).ToList();
        if (named.Count > 1)
            file.Wrong(step, $"a step asks one thing, not {string.Join(" and ", named)}");
        var verb = named.FirstOrDefault("look");
        var (deed, target) = (deeds[verb], Text(step, verb));
        if (target == "" && verb != "look" && (verb != "wait" || Text(step, "seconds") == ""))
            file.Wrong(step, $"\"{verb}\" needs a target");

        var show = file.Choice(step, Text(step, "show"), Show.vez);
        return new()
        {
            id = id,
            finishCondition = (int)(show == Show.name ? FinishCondition.ClickBtn : deed.Finish),
            finishParameter = file.Tenths(step, "seconds"),
            pause = file.Flag(step, "pause", deed.Pauses),
            mask = (int)(file.Flag(step, "dark", otherwise: true) ? MaskType.Mask : MaskType.AlphaMask),
            delayTime = file.Tenths(step, "delay"),
            rollback = (int)(file.Flag(step, "keep") ? RollBack.Save : RollBack.NoSave),
            action = new()
            {
                type = (int)ActionOf(show, verb, speaks: Text(step, "en") != ""),
                dialogue = new() { assetPath = show == Show.name ? "UI" : null },
                circleClick = new()
                {
                    handtype = (int)file.Choice(step, Text(step, "hand"), deed.Hand),
                    circletype = (int)(file.Choice(step, Text(step, "shape"), Shape.round) == Shape.box ? GraphicType.Square : GraphicType.CutoutWithLine),
                    assetPath = target,
                    otherAssetPath = Text(step, "also"),
                },
            },
        };
    }

    static TriggerAction ActionOf(Show show, string verb, bool speaks) => show switch
    {
        _ when verb == "hold" => TriggerAction.LongPressTipsForBubble,
        Show.bubble => TriggerAction.BubbleDialog,
        Show.stars => TriggerAction.Animation,
        Show.slider => TriggerAction.Slider,
        Show.name => TriggerAction.Bubble,
        _ => speaks ? TriggerAction.Dialog : TriggerAction.CircleClick,
    };

    static void Join(LessonFile file, XElement lesson, TutorialInfo row, TutorialInfo? before, XElement step)
    {
        row.lessonId = before?.lessonId ?? row.id;
        row.region = file.Region;
        row.groupId = file.Number(lesson, "group");
        row.flag = file.Flag(lesson, "off") ? -1 : 0;
        row.reuse = (int)file.Choice(lesson, Text(lesson, "reuse"), ClearType.UnClear);
        before?.nextId = row.id;
        if (row.groupId > 0 != row.id is >= 1000 and < 2000)
            file.Wrong(step, "the steps of a group, and only they, have ids from 1000 to 1999");
        else if (row.groupId == 0 && row.id / 1000 != 3 && !TutorialInfoTable.IsOptionalTutorial(row.id))
            file.Wrong(step, $"{row.id} is no id of a step");

        var on = Words(Text(before is null ? lesson : step, "on"));
        row.trigger = (int)file.Choice(lesson, on.FirstOrDefault(""), TriggerType.FinishLastGuide);
        row.triggerParameter = on.Length == 0 ? before!.id : (int)file.Parse(lesson, on.ElementAtOrDefault(1) ?? "");
    }

    void Head(LessonFile file, XElement lesson, List<TutorialInfo> rows)
    {
        var head = rows[0];
        head.knownAfter = file.Number(lesson, "known");
        head.panel = Text(lesson, "panel");
        if (head.panel != "" && !File.Exists(Path.Combine(Path.GetDirectoryName(file.Path)!, $"{head.panel}.xml")))
            file.Wrong(lesson, $"there is no panel {head.panel} in this folder");
        head.throwsAway = rows.Exists(row => row.action!.circleClick!.handtype == (int)HandType.DoubleClick);
        head.guests = [.. Text(lesson, "guests").Split(',', StringSplitOptions.RemoveEmptyEntries).Select(order => Words(order).Where(dish => dish != "any").Select(dish => (int)file.Parse(lesson, dish)).ToList())];
        foreach (var name in Words(Text(lesson, "replaces")))
            if (Find(file, lesson, name) is var (home, other))
                head.replaces.Add(IdOf(home, other, 0));
    }

    void AddWords(LessonFile file, XElement step, TutorialInfo row)
    {
        var (english, chinese) = (Text(step, "en"), Text(step, "zh"));
        if (english == "" != (chinese == ""))
            file.Wrong(step, "a step speaks both English and Chinese");
        if (english.Length > MostLetters)
            file.Wrong(step, $"a step says at most {MostLetters} letters, not {english.Length}");
        if (english == "")
            return;
        row.action!.textId = row.id < TutorialInfoTable.FirstOwnId ? FirstTextOfNumbered + row.id : row.id;
        var text = new MultiLanguageInfo { id = row.action.textId, en = Marked(english, EnglishLine), zh = Marked(chinese, ChineseLine) };
        set.Translations.Tell(text, english, (language, words) => Marked(words, language is "jp" or "kr" or "BIG5" ? ChineseLine : EnglishLine));
        set.Add(nameof(MultiLanguageInfo), text, file.Path, LineOf(step));
    }

    // What stands behind a bar is what the player is to do: it gets a line of its own, in red. Two short sentences get one each.
    static string Marked(string words, int lettersInLine)
    {
        if (words.Split('|', 2, StringSplitOptions.TrimEntries) is [var told, var asked])
            return (told + string.Format(Urging, asked)).TrimStart();
        var end = words.IndexOfAny(sentenceEnds) + 1;
        var (first, second) = (words[..end], words[end..].TrimStart());
        return first != "" && second != "" && Math.Max(first.Length, second.Length) <= lettersInLine ? $"{first}\n{second}" : words;
    }
}
