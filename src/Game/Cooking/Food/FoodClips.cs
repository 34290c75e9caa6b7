using System.Text.Json;

namespace Tobrellan.Game;

/// <summary>
/// What food plays while it cooks, when it is done and when it burns, by the device that cooks it: content/cooking/clips.json.
/// A row reads "turned | not turned yet"; steps are parted by ";", and a step is "@target words clip times".
/// </summary>
static class FoodClips
{
    /// <summary>One clip, or what else a step does. Times: -1 as often as the clip says.</summary>
    public sealed record Step(string Target, string[] Words, string Clip, int Times)
    {
        public bool Says(string word) => Array.IndexOf(Words, word) >= 0;
    }

    sealed record Row(Step[] Turned, Step[] Before);

    static readonly string[] words = ["hide", "picture", "pictures", "keep", "show", "both", "prop", "cup", "free"];
    static Dictionary<string, Dictionary<string, Row>>? stages;

    /// <summary>The steps for a device; null when it has none. Some devices do otherwise with one ingredient.</summary>
    public static Step[]? Of(string stage, int device, int food, bool turned)
    {
        var rows = (stages ??= Read())[stage];
        if (!rows.TryGetValue($"{device}/{food}", out var row) && !rows.TryGetValue(device.ToString(), out row))
            return null;
        return turned ? row.Turned : row.Before;
    }

    static Dictionary<string, Dictionary<string, Row>> Read()
    {
        var file = JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(Assets.Load<string>("cooking/clips.json") ?? "{}")!;
        var read = new Dictionary<string, Dictionary<string, Row>>();
        foreach (var stage in (string[])["work", "done", "burn"])
        {
            var rows = read[stage] = [];
            foreach (var (text, devices) in file.GetValueOrDefault(stage) ?? [])
            {
                var sides = text.Split(" | ");
                var row = new Row(Steps(sides[0]), Steps(sides[^1]));
                foreach (var device in devices.Split(' '))
                    rows[device] = row;
            }
        }
        return read;
    }

    static Step[] Steps(string text) => text == "-" ? [] : Array.ConvertAll(text.Split("; "), step =>
    {
        var parts = step.Split(' ').ToList();
        var target = parts.Find(part => part[0] == '@') ?? "";
        var times = parts.Find(part => part is "x0" or "x1");
        var said = parts.FindAll(words.Contains);
        var clip = parts.Find(part => part != target && part != times && !said.Contains(part)) ?? "";
        return new Step(target.TrimStart('@'), [.. said], clip, times is null ? -1 : times[1] - '0');
    });
}
