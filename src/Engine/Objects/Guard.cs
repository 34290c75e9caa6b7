namespace Tobrellan.Engine;

/// <summary>Runs the game's callbacks one by one: what one throws goes to the log, and the next one runs.</summary>
public static class Guard
{
    public static void Run(Component component, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception error)
        {
            Log.Error($"{component}: {error}");
        }
    }

    public static void Run(Action call, object? source = null)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Report(error, source ?? call.Target);
        }
    }

    public static void Run<T>(Action<T> call, T value, object? source = null)
    {
        try
        {
            call(value);
        }
        catch (Exception error)
        {
            Report(error, source ?? call.Target);
        }
    }

    public static void Report(Exception error, object? source) => Log.Error($"{source}: {error}");
}
