using System.Reflection;

namespace Tobrellan.Engine;

/// <summary>
/// Puts the game's static state back to its first values, so that many games can run in one process.
/// First values must be plain; what needs more than setting a field or refilling a collection registers an action.
/// </summary>
public static class Statics
{
    static readonly string[] assemblies = ["Tobrellan.Wire", "Tobrellan.Services", "Tobrellan.Game"];

    static readonly List<Action> actions = [];
    static StaticFields? game;

    /// <summary>Runs at every reset, after the fields have their first values again.</summary>
    public static void OnReset(Action action) => actions.Add(action);

    public static void Reset()
    {
        if (game is null)
            game = new StaticFields(assemblies.SelectMany(TypesOf));
        else
            game.PutBack();
        foreach (var action in actions)
            action();
    }

    static Type[] TypesOf(string assembly)
    {
        try
        {
            return Assembly.Load(assembly).GetTypes();
        }
        catch (FileNotFoundException)
        {
            return [];   // a tool that needs only the engine
        }
    }
}
