using Tobrellan.Baker;
using Tobrellan.Game;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Tests.Game.Map;

namespace Tobrellan.Tests.Services;

/// <summary>The real game, talking to the local services.</summary>
public abstract class ServiceTest : MapTest
{
    /// <summary>Every row that is planned, also those of features that are not built.</summary>
    public static string WholeCalendar => File.ReadAllText(Path.Combine(BakeOptions.FindRoot(), "tests", "Services", "whole-calendar.json"));

    protected static string Me => Global.FBPFmanager.GetLocalPlayFabID()!;

    /// <summary>Makes a call and waits. Fails unless exactly one callback runs.</summary>
    protected (T? Result, ResultError? Error) Ask<T>(Action<Action<T>, Action<ResultError>> call) where T : class
    {
        var outcomes = new List<(T?, ResultError?)>();
        call(result => outcomes.Add((result, null)), error => outcomes.Add((null, error)));
        Run.Until(() => outcomes.Count > 0, 16, "the answer");
        Run.Frames(3);
        return outcomes.Single();
    }

    protected T Get<T>(Action<Action<T>, Action<ResultError>> call) where T : class
    {
        var (result, error) = Ask(call);
        return result ?? throw new AssertionException($"{error!.HttpCode} {error.ErrorMessage}");
    }
}
