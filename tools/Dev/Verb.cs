/*
 * Maps the first word of the command line to an action and turns its outcome into an exit code.
 * Run looks the word up in the table, hands the remaining words to the verb's Act and returns what
 * that gives. Two kinds of exception become a message and a code: 1 when content is not baked, 2
 * when the command was used wrongly. Without a matching verb, Help lists the table.
 */
using Tobrellan.Baker;

namespace Tobrellan.Dev;

/// <summary>A command of the developer tool. Its exit code is 0 only when it did what was asked.</summary>
sealed record Verb(string Name, string Usage, string Purpose, Func<Arguments, int> Act)
{
    /// <summary>
    /// Run compares a name with a single word, so names of two words, such as "bot tune", are never
    /// found there; they only give Help its lines. Such a command reaches the entry "bot", which is
    /// why they all have the same Act. A new name of two words needs an entry for its first word.
    /// </summary>
    static readonly Verb[] all =
    [
        new("bake", "", "turns content into packs", BakeVerb.Run),
        new("check", "[NAME]", "style and content, all errors at once", CheckVerb.Run),
        new("mend", "", "formatting and unused usings, by itself", MendVerb.Run),
        new("shot", "WHAT out.png [--at SECONDS] [--do ACTS] [--lang de] [--reached LEVEL] [--won LEVEL] [--whole] [--city N [--passed]] [--tasks OF_THE_YACHT] [--room N] [--skin 1..3] [--festival 0|1|3] [--owned DECORATIONS] [--upgrades 1..3] [--boosters IDS] [--play SECONDS] [--lesson STEP] [--with PARAMETERS] [--steps OF_A_STAGE] [--each] [--scale 0.5] [--log] " + Occasion.Usage, "a picture of any level, scene, panel, template or stage", ShotVerb.Run),
        new("kitchen", "N [out.png] [--look all|1|2|3] [--scale 0.4]", "checks and plays one restaurant, and draws its sheet; --look only draws", KitchenVerb.Run),
        new("stages", "[NAME]", "one panel or device at a time, in a window", StagesVerb.Run),
        new("bot", "LEVEL|any [--seed N] [--skill 0..1] [--idle] [--times N]", "a player that only taps", BotVerb.Run),
        new("bot journey", "[--city N [--from LEVEL]|--region N] [--levels N|--to RESTAURANT] [--seed N] [--skill 0..1] [--restart-every N] [--fps N] " + Occasion.Usage, "a new player goes from level to level", BotVerb.Run),
        new("bot monkey", "[--seed N] [--minutes N] [--rounds N] [--log] " + Occasion.Usage, "presses anything at any time, and looks for what breaks", BotVerb.Run),
        new("bot rates", "[--region N|--city N] [--weekly challenge|stock] [--from N] [--to N] [--times 10] [--skill 0.5] [--idle] [--later N] [--jobs N]", "how often a newcomer wins each level", BotVerb.Run),
        new("bot tune", "[--region N|--city N] [--from N] [--to N] [--only 12.2,14.1] [--times 24] [--jobs N]", "sets the rush of levels in content/restaurants", BotVerb.Run),
        new("calendar", "DATE [--days N] [--keys K] [--wire] [--file OTHER.json]", "what runs on a day, and what is sent", CalendarVerb.Run),
        new("words", "de|ru|jp|kr|fr|BIG5|es|pt|it", "the texts that a language still lacks, with the Chinese ones", WordsVerb.Run),
        new("pairs", "[--from N] [--to N] [--shots FOLDER]", "compares the pictures of the game of differences, pixel by pixel", PairsVerb.Run),
        new("bench", "[NAME]", "what a frame costs", BenchVerb.Run),
        new("scenes", "[--changes 200]", "to and fro between map and kitchens: what stays in memory", ScenesVerb.Run),
        new("window", "[out.png] [--seconds 5]", "starts the real window on a virtual screen and looks at it", WindowVerb.Run),
    ];

    public static int Run(string[] words)
    {
        // Without any word there is nothing to look up, and null leads to Help as an unknown word
        // does.
        var verb = words.Length == 0 ? null : Array.Find(all, v => v.Name == words[0]);
        if (verb == null)
            return Help(words);

        // Other exceptions pass through to the caller.
        try
        {
            // For "bot tune --city 2" the action gets "tune", "--city" and "2", and has to tell
            // its variants apart by itself.
            return verb.Act(new Arguments(words[1..]));
        }
        catch (BakeException problem)
        {
            Console.WriteLine($"{problem.Message}\n{verb.Name}: the content is not baked yet");
            return 1;
        }
        catch (UsageException wrong)
        {
            Console.WriteLine($"{wrong.Message}\nusage: dev {verb.Name} {verb.Usage}");
            return 2;
        }
    }

    static int Help(string[] words)
    {
        // The padding lines up the purposes behind short usages; a longer one is not cut but
        // pushes its purpose to the right.
        foreach (var verb in all)
            Console.WriteLine($"  dev {verb.Name + " " + verb.Usage,-66} {verb.Purpose}");
        if (words.Length == 0)
            return 0;

        // Comes after the list, so that it is still in sight at the end. An unknown word counts as
        // wrong usage, no word at all as a question for help.
        Console.WriteLine($"dev: there is no \"{words[0]}\"");
        return 2;
    }
}
