using System.Globalization;

namespace Tobrellan.Engine;

/// <summary>States that follow each other; one clip of them shows at a time.</summary>
sealed class StateLayer
{
    public readonly List<ClipState> States = [];
    public readonly List<StateWay> FromAny = [];
    public string Start = "";
    public float Weight = 1;

    public ClipState? Find(string name)
    {
        foreach (var state in States)
        {
            if (state.Name == name)
                return state;
        }
        return null;
    }
}

sealed class ClipState(string name, string clip, int line)
{
    public readonly string Name = name;
    public readonly string Clip = clip;
    public readonly int Line = line;
    public readonly List<StateWay> Ways = [];
    public float Speed = 1;
}

/// <summary>A way to another state: on a trigger, while numbers fit, at the clip's end, or all of these at once.</summary>
sealed record StateWay(string To, string? On, StateTest[] Tests, bool AtEnd, int Line);

readonly record struct StateTest(string Number, string Sign, float Value)
{
    /// <summary>"HandType = 1", "Speed &gt; 0.5", "Press" for not 0, "!Press" for 0.</summary>
    public static StateTest Parse(string text)
    {
        var words = TextValue.Words(text);
        if (words.Length == 1)
            return text.StartsWith('!') ? new StateTest(text[1..], "=", 0) : new StateTest(text, "!=", 0);
        if (words.Length != 3 || words[1] is not ("=" or "!=" or "<" or ">"))
            throw new FormatException(string.Create(CultureInfo.InvariantCulture, $"\"{text}\" should be like \"HandType = 1\", with =, !=, < or >"));
        return new StateTest(words[0], words[1], words[2] switch { "true" => 1, "false" => 0, _ => TextValue.Number(words[2]) });
    }

    public bool Fits(float number) => Sign switch
    {
        "=" => number == Value,
        "!=" => number != Value,
        "<" => number < Value,
        _ => number > Value,
    };
}
