
namespace Tobrellan.Baker.Sound;

public sealed partial class Synth
{
    /// <summary>Resonances of the mouth for each sound, its length and its loudness.</summary>
    static readonly Dictionary<char, (double[] Mouth, double Seconds, double Level)> phones = new()
    {
        ['a'] = ([760, 1180, 2500], 0.14, 0),
        ['e'] = ([510, 1800, 2500], 0.12, 0),
        ['i'] = ([300, 2250, 3000], 0.11, -1),
        ['o'] = ([500, 880, 2400], 0.14, 0),
        ['u'] = ([320, 820, 2250], 0.13, -2),
        ['@'] = ([500, 1400, 2450], 0.09, -2),
        ['m'] = ([250, 950, 2100], 0.08, -9),
        ['n'] = ([260, 1500, 2400], 0.06, -9),
        ['l'] = ([350, 1100, 2600], 0.05, -6),
        ['w'] = ([300, 650, 2200], 0.05, -6),
        ['y'] = ([280, 2200, 2950], 0.05, -5),
        ['r'] = ([420, 1200, 1600], 0.06, -5),
        ['b'] = ([300, 800, 2200], 0.035, -30),
        ['h'] = ([600, 1300, 2500], 0.05, -12),
        [' '] = ([500, 1400, 2450], 0.07, -60),
    };

    /// <summary>
    /// Speaks sounds that are no words. A letter may be followed by "+" or "-" and semitones, which
    /// the voice glides to, and by ":" to last twice as long: "he+3lo+7:".
    /// </summary>
    float[] Voice(Layer layer, double shift)
    {
        var path = Read(layer.Say);
        var sound = new float[(int)((path[^1].End + 0.08) * Samples.Rate)];
        var mouth = new Filter[3];
        var now = phones[path[0].Phone].Mouth.ToArray();
        double phase = 0, level = 0, pitch = path[0].Pitch, breath = 0, soft = 0;
        var hz = Pitched(layer, shift);
        var place = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (double)Samples.Rate;
            while (place < path.Count - 1 && time > path[place].End)
                place++;
            var (letter, _, semitones) = path[place];
            var phone = phones[letter];
            if (i % 32 == 0)
            {
                for (var k = 0; k < 3; k++)
                {
                    now[k] += (phone.Mouth[k] - now[k]) * 0.035;
                    mouth[k].Set(FilterKind.Band, now[k] * layer.Throat, 5 + k * 2.5);
                }
                pitch += (semitones - pitch) * 0.011;
                var tired = 40 * (time - (place == 0 ? 0 : path[place - 1].End));
                level += ((time > path[^1].End ? 0 : Decibel.ToGain(phone.Level - tired)) - level) * 0.05;
                breath += ((letter == 'h' ? 1 : layer.Breath) - breath) * 0.08;
            }
            var shake = 1 + 0.006 * Math.Sin(2 * Math.PI * 5.5 * time) + 0.004 * (random.NextDouble() - 0.5);
            var step = hz * Math.Pow(2, pitch / 12) * shake / Samples.Rate;
            phase = (phase + step) % 1;
            soft += (Shape(Source.Saw, phase, step) - soft) * 0.25;
            var throat = soft * (1 - breath) + (random.NextDouble() - 0.5) * breath * 0.8;
            sound[i] = (float)(level * (mouth[0].Next(throat) - mouth[1].Next(throat) * 0.7 + mouth[2].Next(throat) * 0.35));
        }
        return sound;
    }

    static List<(char Phone, double End, double Pitch)> Read(string say)
    {
        var path = new List<(char, double, double)>();
        double end = 0, pitch = 0;
        for (var i = 0; i < say.Length; i++)
        {
            if (!phones.TryGetValue(say[i], out var phone))
                throw new FormatException($"\"{say}\" has no sound for \"{say[i]}\"");
            var letter = say[i];
            if (i + 1 < say.Length && say[i + 1] is '+' or '-')
            {
                var digits = i + 2;
                while (digits < say.Length && char.IsDigit(say[digits]))
                    digits++;
                pitch = int.Parse(say.AsSpan(i + 1, digits - i - 1));
                i = digits - 1;
            }
            var twice = i + 1 < say.Length && say[i + 1] == ':';
            end += phone.Seconds * (twice ? 2 : 1);
            i += twice ? 1 : 0;
            path.Add((letter, end, pitch));
        }
        return path;
    }
}
