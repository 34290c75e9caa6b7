/*
 * Moves a lucky box about the map and opens its dialog on a tap. Init stores the owner's callback
 * and the starting place, then AutoFlay begins a loop: draw a place, fly there, rest, draw again.
 * BesideTheHouses picks the places so that the way there keeps clear of restaurants. RemoveSelf,
 * handed to the dialog, reports the index back to the owner.
 */
namespace Tobrellan.Game;

/// <summary>One lucky box in its soap bubble. It drifts around the place where it appeared.</summary>
public class AdsBubble : Component
{
    public const int radius = 400;
    public const int flyTime = 30;

    const int RestSeconds = 10;
    const int Chances = 16;
    const float HouseReach = 330;   // nearer, it hides a restaurant or the button that downloads it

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
        // The tween field holds just the rest between two flights; the flight itself belongs to
        // the object, so stopping the bubble takes both kills in CannelAllAni.
        var place = BesideTheHouses(Object, DrawPlace, Object.LocalPosition);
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
        // Offsets start from initPos and not from the present place, so the flights never add up
        // to a long drift.
        return Vector3.Clamp(initPos + way, -Reach, Reach);
    }

    /// <summary>The first place drawn that a bubble reaches without hiding a restaurant, or the best of them.</summary>
    public static Vector3 BesideTheHouses(SceneObject bubble, Func<Vector3> draw, Vector3? from = null)
    {
        var houses = MainSceneManager.instance.Live()?.buildings.FindAll(static building => building.IsRestaurant)
            .ConvertAll(building => bubble.Parent!.FromWorldPoint(building.Object.Position) with { Z = 0 }) ?? [];
        // A way's worth is its distance to the nearest house, capped at 330. Ways that clear every
        // house therefore tie, and the first of them wins; without houses that is the first draw.
        return Enumerable.Range(0, Chances).Select(_ => draw()).MaxBy(place => houses.Select(house => DistanceToWay(house, from ?? place, place)).Append(HouseReach).Min());
    }

    static float DistanceToWay(Vector3 point, Vector3 from, Vector3 to)
    {
        var way = to - from;
        // The share of the way nearest to the point, kept between its ends. From (0,0) to (400,0)
        // with a house at (200,100) it is 80000 / 160000 = 0.5, so the distance is 100. The 1
        // avoids dividing by zero when both ends coincide.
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
