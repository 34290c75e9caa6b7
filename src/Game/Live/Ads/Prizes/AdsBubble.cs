namespace Tobrellan.Game;

/// <summary>One lucky box in its soap bubble. It drifts around the place where it appeared.</summary>
public class AdsBubble : Component
{
    public const int radius = 400;
    public const int flyTime = 30;

    const int RestSeconds = 10;
    const int Chances = 40;
    const float HouseReach = 330;   // nearer, it hides a restaurant or the button that downloads it
    const float LevelReach = 190;   // nearer, it takes clicks that just miss a level

    // So far from the map's middle it is still seen whole.
    static Vector3 Reach => new((MainSceneManager.instance.Live()?.MainBgObj?.Box?.Size ?? new Vector2(6000, 3000)) / 2 - new Vector2(200), 0);

    public int index;
    public Action<int>? callback;
    public Vector3 initPos;
    public Button btn = null!;

    Tween? tw;

    public void Init(int index, Action<int> callback)
    {
        (this.index, this.callback) = (index, callback);
        initPos = Object.LocalPosition;
        btn.Click.Add(OpenLuckyBox);
        AutoFlay();
    }

    public void AutoFlay()
    {
        var place = OutOfTheWay(Object, DrawPlace, Object.LocalPosition);
        Object.MoveLocalTo(place, flyTime).OnDone(() => tw = Tweens.Call(RestSeconds, AutoFlay).Owner(this));
    }

    Vector3 DrawPlace()
    {
        var side = Rand.Int(0, 100);
        var along = 4 * Rand.Int(-100, 100);
        Vector3 way = side switch
        {
            < 25 => new(-radius, along, 0),
            < 50 => new(radius, along, 0),
            < 75 => new(along, radius, 0),
            _ => new(along, -radius, 0),
        };
        return Vector3.Clamp(initPos + way, -Reach, Reach);
    }

    /// <summary>The first place drawn that a bubble reaches without hiding a restaurant or a level, or the best of them.</summary>
    public static Vector3 OutOfTheWay(SceneObject bubble, Func<Vector3> draw, Vector3? from = null)
    {
        List<(Vector3 Point, float Reach)> things = [];
        if (MainSceneManager.instance.Live() is { } city)
        {
            things.AddRange(city.buildings.Where(static building => building.IsRestaurant).Select(building => (PointOf(building.Object), HouseReach)));
            things.AddRange(city.levelBtns.Values.Select(level => (PointOf(level.Object), LevelReach)));
            things.AddRange(city.levelBtns.Values.Select(static level => level.FreeBooster).OfType<SceneObject>().Select(gift => (PointOf(gift), LevelReach)));
        }
        return Enumerable.Range(0, Chances).Select(_ => draw()).MaxBy(place => things.Select(thing => DistanceToWay(thing.Point, from ?? place, place) / thing.Reach).Append(1).Min());

        Vector3 PointOf(SceneObject thing) => bubble.Parent!.FromWorldPoint(thing.Position) with { Z = 0 };
    }

    static float DistanceToWay(Vector3 point, Vector3 from, Vector3 to)
    {
        var way = to - from;
        var along = Math.Clamp(Vector3.Dot(point - from, way) / Math.Max(1, way.LengthSquared()), 0, 1);
        return Vector3.Distance(point, from + way * along);
    }

    public void RemoveSelf() => callback?.Invoke(index);

    public void CannelAllAni()
    {
        tw?.Kill();
        Tweens.Kill(Object);
    }

    public void Burst()
    {
        CannelAllAni();
        btn.Usable = false;
        Get<SoapBubble>()!.Burst();
    }

    void OpenLuckyBox()
    {
        VoiceManager.PlayTouch(true);
        UIManager.GetPanelByName<LuckyBoxDialog>("LuckyBoxDialog")?.SetCallBack(RemoveSelf);
        UIManager.OpenPanel("LuckyBoxDialog");
    }
}
