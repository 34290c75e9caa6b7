/*
 * Turns the elements of a content file into a RigFile of limbs, skins, clips and state layers.
 * Read starts one reader for the file itself, and each use element starts another that fills the
 * same RigFile, while its errors name its own source. ReadPart hands each element to its method;
 * Try turns the FormatException of a bad value into an error with its line, so that reading goes
 * on. Once the sources are read, Connect ties the tracks of the clips to limbs. Skins need their
 * limbs before them in the file; clips do not.
 */
namespace Tobrellan.Engine;

/// <summary>Reads rigs and clips. Every mistake is told with its line, and the rest of the file still counts.</summary>
sealed class RigReader
{
    /// <summary>
    /// A used file may use others, down to 8 below the first. A ring of files is not looked for as
    /// such; it ends at this depth and is reported as a file that uses itself.
    /// </summary>
    const int DeepestUse = 8;

    readonly RigFile file;
    readonly ContentFile source;
    readonly int depth;

    RigReader(RigFile file, ContentFile source, int depth) => (this.file, this.source, this.depth) = (file, source, depth);

    public static RigFile Read(ContentFile source)
    {
        var file = new RigFile(source.Name);
        new RigReader(file, source, 0).ReadAll();
        // Outside ReadAll, so that it happens once for each clip and not again for each used file.
        foreach (var clip in file.Clips)
            Connect(file, clip);
        return file;
    }

    void ReadAll()
    {
        if (source.Damage is { } damage)
        {
            file.Errors.Add(damage);
            return;
        }
        var root = source.Root;
        if (root.Name is not ("rig" or "clips"))
        {
            Report(root.Line, $"a file of clips starts with <rig> or <clips>, not with <{root.Name}>");
            return;
        }
        foreach (var (name, value, line) in root.Entries)
        {
            switch (name)
            {
                case "exact": file.Exact = value == "true"; break;
                // Kept for the whole RigFile, not per source: a used file that sets it also
                // changes the paths of what was read before, since paths are put together only
                // when sprites are loaded.
                case "sprites": file.Sprites = value; break;
                default: Report(line, $"a <{root.Name}> has no \"{name}\"; it has exact and sprites"); break;
            }
        }
        foreach (var element in root.Children)
            ReadPart(element);
    }

    void ReadPart(Element element)
    {
        switch (element.Name)
        {
            case "use": Use(element); break;
            case "limb": ReadLimb(element, -1); break;
            case "skin": ReadSkin(element); break;
            case "clip": ReadClip(element); break;
            case "states": file.Layers.Add(ReadStates(element)); break;
            default: Report(element.Line, $"nobody knows <{element.Name}>; there are use, limb, skin, clip and states"); break;
        }
    }

    void Use(Element element)
    {
        if (element["file"] is not { } path || ContentFiles.Get(path) is not { } used)
            Report(element.Line, $"there is no file \"{element["file"]}\"");
        else if (depth == DeepestUse)
            Report(element.Line, $"\"{path}\" uses itself");
        else
            new RigReader(file, used, depth + 1).ReadAll();
    }

    // Limbs and skins

    void ReadLimb(Element element, int parent)
    {
        var name = element["name"] ?? "";
        // Asked before the limb is added, or it would find itself. A limb without a good name is
        // still added, so that the limbs in it have a parent; of two with one name, LimbNamed
        // finds the first.
        if (name == "" || file.LimbNamed(name) >= 0)
            Report(element.Line, name == "" ? "a limb needs a name" : $"there is another limb \"{name}\"");
        var limb = new Limb(name, parent);
        // Its index in Limbs. Children are read after it and so get higher indexes, which
        // Rig.Place relies on.
        var place = file.Limbs.Count;
        file.Limbs.Add(limb);
        foreach (var (entry, value, line) in element.Entries)
        {
            if (entry != "name")
                Try(line, entry, () => ReadSetting(limb.Settings, place, entry, value));
        }
        foreach (var child in element.Children)
        {
            if (child.Name == "limb")
                ReadLimb(child, place);
            else
                Report(child.Line, $"a limb holds limbs, not <{child.Name}>");
        }
    }

    void ReadSkin(Element element)
    {
        var name = element["name"] ?? "";
        if (name == "" || name.Contains(' '))
            Report(element.Line, "a skin needs a name without blanks");
        // Two skin elements of one name share a list, so the later one's settings are applied
        // after the earlier one's.
        if (!file.Skins.TryGetValue(name, out var settings))
            file.Skins[name] = settings = [];
        foreach (var look in TextValue.Words(element["looks"] ?? ""))
        {
            if (!file.SkinsOfLooks.TryGetValue(look, out var worn))
                file.SkinsOfLooks[look] = worn = [];
            worn.Add(name);
        }
        foreach (var part in element.Children)
        {
            var limb = file.LimbNamed(part["name"] ?? "");
            if (part.Name != "limb" || limb < 0)
            {
                Report(part.Line, $"there is no limb \"{part["name"]}\" before this skin");
                continue;
            }
            foreach (var (entry, value, line) in part.Entries)
            {
                if (entry != "name")
                    Try(line, entry, () => ReadSetting(settings, limb, entry, value));
            }
        }
    }

    static void ReadSetting(List<LimbSetting> settings, int limb, string name, string value)
    {
        if (name == "sprite")
        {
            // Kept as text, because $look and the clip's numbers are only known when a rig is
            // dressed.
            settings.Add(new LimbSetting(limb, Channel.Sprite, 0, value));
            return;
        }
        var channels = name == "pivot" ? [Channel.PivotX, Channel.PivotY] : ChannelsOf(name);
        // The channels of by, turnX and turnY are for clips only. The pivot is the other way
        // round: ChannelsOf does not know it, so a clip cannot move it.
        if (channels.Length == 0 || channels[0] is Channel.ByX or Channel.ByY or Channel.TurnX or Channel.TurnY)
            throw new FormatException("a limb has at, x, y, turn, scale, pivot, sprite, tint, alpha, shown and z");
        // Before the first Add, so that a bad value leaves no half setting behind.
        var numbers = Numbers(name, TextValue.Words(value), channels.Length);
        for (var i = 0; i < channels.Length; i++)
            settings.Add(new LimbSetting(limb, channels[i], numbers[i], null));
    }

    // Clips

    void ReadClip(Element element)
    {
        var name = element["name"] ?? "";
        if (name == "" || file.ClipNames.Contains(name))
            Report(element.Line, name == "" ? "a clip needs a name" : $"there is another clip \"{name}\"");
        var clip = new ClipData(name);
        var ease = Ease.InOutSine;
        // Entries are read before the children, so ease holds for each move in the clip; a key may
        // still name its own.
        foreach (var (entry, value, line) in element.Entries)
        {
            Try(line, entry, () =>
            {
                switch (entry)
                {
                    case "name": break;
                    case "length": clip.Length = TextValue.Number(value); break;
                    case "times": clip.Times = (int)TextValue.Read(typeof(int), value); break;
                    case "ease": ease = (Ease)TextValue.Read(typeof(Ease), value); break;
                    case "skin": clip.Skins = TextValue.Words(value); break;
                    default: throw new FormatException("a clip has name, length, times, ease and skin");
                }
            });
        }
        foreach (var part in element.Children)
        {
            if (part.Name == "move")
                ReadMove(clip, part, ease);
            else if (part.Name == "event")
                ReadEvent(clip, part);
            else
                Report(part.Line, $"a clip holds <move> and <event>, not <{part.Name}>");
        }
        // Playback walks the events by index and needs them in order of time.
        clip.Events.Sort((a, b) => a.At.CompareTo(b.At));
        // With length 0 the clip lasts to its last key or event: keys up to 0.8 and an event at
        // 1.2 give 1.2. Max over double? gives null for an empty list, where Max over double would
        // throw.
        if (clip.Length == 0)
            clip.Length = Math.Max(clip.Tracks.Max(track => (double?)track.Keys[^1].At) ?? 0, clip.Events.Max(happens => (double?)happens.At) ?? 0);
        file.Clips.Add(clip);
        file.ClipNames.Add(name);
    }

    void ReadEvent(ClipData clip, Element element)
    {
        foreach (var (entry, _, line) in element.Entries)
        {
            if (entry is not ("at" or "call" or "with" or "cue"))
                Report(line, $"an event has no \"{entry}\"; it has at, call, with and cue");
        }
        // An event without "at" comes at 0. Playback takes "" for call or cue as nothing to do,
        // and a null with as a call without argument. A bad time drops the whole event.
        Try(element.Line, "event", () => clip.Events.Add(new ClipEvent(TextValue.Number(element["at"] ?? "0"), element["call"] ?? "", element["with"], element["cue"] ?? "", element.Line)));
    }

    void ReadMove(ClipData clip, Element element, Ease ease)
    {
        var target = element["of"] ?? "";
        foreach (var (entry, value, line) in element.Entries)
        {
            if (entry != "of")
                Try(line, entry, () => ReadKeys(clip, target, entry, value, line, ease));
        }
    }

    /// <summary>
    /// Reads keys such as "0 10 20; 0.5 30 40 Linear": parts between semicolons, each with a time,
    /// one number per channel and perhaps an ease. For "at" this makes two tracks, X with 10 and 30
    /// and Y with 20 and 40.
    /// </summary>
    static void ReadKeys(ClipData clip, string target, string name, string text, int line, Ease ease)
    {
        var channels = name == "sprite" ? [Channel.Sprite] : ChannelsOf(name);
        if (channels.Length == 0)
            throw new FormatException("a clip moves at, x, y, by, turn, turnX, turnY, scale, scaleX, scaleY, sprite, tint, alpha, shown, z and fields such as Image.Fill");
        var tracks = Array.ConvertAll(channels, channel => new Track(target, channel, name) { Line = line });
        var last = -1.0;
        foreach (var part in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = TextValue.Words(part);
            var at = (double)TextValue.Number(words[0]);
            if (words.Length < 2 || at < last)
                throw new FormatException(words.Length < 2 ? $"\"{part}\" should be a time and a value" : $"the time {words[0]} is earlier than the one before it");
            last = at;
            var ending = ease;
            // Asks for a third word, so that the true in "0 true" is read as a value and not as an
            // ease.
            if (words.Length > 2 && char.IsAsciiLetter(words[^1][0]))
            {
                ending = (Ease)TextValue.Read(typeof(Ease), words[^1]);
                words = words[..^1];
            }
            if (name == "sprite")
            {
                tracks[0].Keys.Add(new Track.Key(at, 0, Ease.Linear, words[1]));
                continue;
            }
            var numbers = Numbers(name, words[1..], channels.Length);
            for (var i = 0; i < channels.Length; i++)
                tracks[i].Keys.Add(new Track.Key(at, numbers[i], ending, null));
        }
        if (last < 0)
            throw new FormatException("no keys in it");
        // Only when the whole text was good, so no track without keys gets into a clip; ReadClip
        // relies on that when it takes Keys[^1].
        clip.Tracks.AddRange(tracks);
    }

    /// <summary>
    /// The channels stand in the order of the numbers in the text. An empty array tells the caller
    /// that the name is unknown; a name with a dot is a field such as Image.Fill and takes one
    /// number.
    /// </summary>
    static Channel[] ChannelsOf(string name) => name switch
    {
        "at" => [Channel.X, Channel.Y],
        "x" => [Channel.X],
        "y" => [Channel.Y],
        "by" => [Channel.ByX, Channel.ByY],
        "turn" => [Channel.Turn],
        "turnX" => [Channel.TurnX],
        "turnY" => [Channel.TurnY],
        "scale" => [Channel.ScaleX, Channel.ScaleY],
        "scaleX" => [Channel.ScaleX],
        "scaleY" => [Channel.ScaleY],
        "tint" => [Channel.Red, Channel.Green, Channel.Blue],
        "alpha" => [Channel.Alpha],
        "shown" => [Channel.Shown],
        "z" => [Channel.Z],
        _ => name.Contains('.') ? [Channel.Number] : [],
    };

    /// <summary>
    /// Gives one number per channel or throws. Short forms are widened first: scale "2" becomes 2
    /// and 2, a single word for tint becomes red, green and blue, and shown "true" becomes 1.
    /// </summary>
    static float[] Numbers(string name, string[] words, int count)
    {
        if (name == "tint" && words.Length == 1)
        {
            var colour = Color.Parse(words[0]);
            return [colour.R, colour.G, colour.B];
        }
        if (name == "shown" && words is ["true" or "false"])
            return [words[0] == "true" ? 1 : 0];
        if (name == "scale" && words.Length == 1)
            words = [words[0], words[0]];
        if (words.Length != count)
            throw new FormatException($"\"{string.Join(' ', words)}\" should be {(count == 1 ? "one number" : $"{count} numbers")}");
        return Array.ConvertAll(words, TextValue.Number);
    }

    // States

    StateLayer ReadStates(Element element)
    {
        var layer = new StateLayer { Start = element["start"] ?? "", Weight = element["weight"] is { } weight ? TextValue.Number(weight) : 1 };
        foreach (var part in element.Children)
        {
            if (part.Name == "go")
            {
                Try(part.Line, "go", () => layer.FromAny.Add(ReadWay(part)));
                continue;
            }
            if (part.Name != "state" || part["name"] is not { } name)
            {
                Report(part.Line, "states hold <state name=\"...\"> and <go to=\"...\">");
                continue;
            }
            var state = new ClipState(name, part["clip"] ?? name, part.Line);
            Try(part.Line, "speed", () => state.Speed = TextValue.Number(part["speed"] ?? "1"));
            foreach (var way in part.Children)
                Try(way.Line, way.Name, () => state.Ways.Add(ReadWay(way)));
            layer.States.Add(state);
        }
        if (layer.Start == "" && layer.States.Count > 0)
            layer.Start = layer.States[0].Name;
        // After the states are read, so a way may lead to one further down. A way to nowhere is
        // reported but stays in the layer.
        foreach (var way in layer.States.SelectMany(state => state.Ways).Concat(layer.FromAny))
        {
            if (layer.Find(way.To) is null)
                Report(way.Line, $"there is no state \"{way.To}\"");
        }
        return layer;
    }

    static StateWay ReadWay(Element element)
    {
        if (element.Name != "go" || element["to"] is not { } to)
            throw new FormatException("a way out is <go to=\"state\" on=\"trigger\" when=\"Number = 1\" atEnd=\"true\" />");
        var tests = (element["when"] ?? "").Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        return new StateWay(to, element["on"], Array.ConvertAll(tests, StateTest.Parse), element["atEnd"] == "true", element.Line);
    }

    // Clips of a rig find their limbs; what names none is a scene object's.
    static void Connect(RigFile file, ClipData clip)
    {
        // Keeps a file of clips alone from getting an error for each track.
        if (file.Limbs.Count == 0)
            return;
        foreach (var track in clip.Tracks)
        {
            // For an unknown limb -1 stays on the track, and Rig.Move passes over it.
            track.Limb = file.LimbNamed(track.Target);
            if (track.Limb < 0)
                file.Errors.Add(new TemplateError(file.Name, track.Line, $"clip \"{clip.Name}\": there is no limb \"{track.Target}\""));
        }
        foreach (var skin in clip.Skins)
        {
            if (!file.Skins.ContainsKey(skin))
                file.Errors.Add(new TemplateError(file.Name, 0, $"clip \"{clip.Name}\": there is no skin \"{skin}\""));
        }
    }

    /// <summary>
    /// Only FormatException becomes an error here; other exceptions go up to the caller of Read.
    /// What was added before the throw stays, so the readers check first and add last.
    /// </summary>
    void Try(int line, string name, Action read)
    {
        try
        {
            read();
        }
        catch (FormatException problem)
        {
            Report(line, $"{name}: {problem.Message}");
        }
    }

    void Report(int line, string text) => file.Errors.Add(new TemplateError(source.Name, line, text));
}
