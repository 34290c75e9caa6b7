namespace Tobrellan.Game;

/// <summary>The watering can. It flies over the bed that needs it.</summary>
public class KettleCtr : Component
{
    const int mostPasses = 3;
    const float overPlot = 0.2f, flight = 0.1f;   // seconds

    static readonly Vector3 above = new(-0.55f, 1.05f, 0);

    Func<List<FarmPlot>> thirsty = null!;
    Action<List<FarmPlot>> grow = null!;
    SceneObject? resting;   // its picture on the ground

    public SceneObject Can = null!;   // in the air; from the scene

    /// <summary>Passes that were asked for, with the one that is under way.</summary>
    public int TouchCount;

    public void SetUp(SceneObject? body, Func<List<FarmPlot>> plots, Action<List<FarmPlot>> watered) => (resting, thirsty, grow) = (body, plots, watered);

    public void StartWork()
    {
        if (TouchCount == mostPasses)
            return;
        TouchCount++;
        if (TouchCount == 1)
            Run(ChangeAniPos());
    }

    IEnumerator<Wait> ChangeAniPos()
    {
        for (; TouchCount > 0; TouchCount--)
        {
            var plots = thirsty();
            Can.Position = Object.Position + above;
            Fly(plots.Count > 0);
            foreach (var plot in plots)
            {
                plot.WantsWater = false;
                Can.MoveTo(plot.Object.Position + above, flight);
                for (var left = overPlot; left > 0 && !PropManager.IsUseCutDownCookTime;)
                {
                    yield return Wait.Frame;
                    left -= GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? Clock.Delta : 0;
                }
            }
            Fly(false);
            grow(plots);
            yield return Wait.Frame;
        }
    }

    void Fly(bool isUp)
    {
        Can.Shown = isUp;
        resting?.Shown = !isUp;
    }
}
