/*
 * Lights up what a step points at: it sizes the holes in the shade, lays the rims over them and
 * places the hand. CheckCircleAndHand chooses round or square for both targets and starts the
 * closing movement; after that OnLateFrame calls Follow in each late frame, so the lights move
 * with their targets. The rectangles light and otherLight are shared: Follow writes them, IsLit
 * and the hand read the first, and PutOutLights empties both.
 */
using SkiaSharp;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The holes in the shade with their rims, and the hand. They follow their targets.
public partial class BeginnerGuidePanel
{
    const float LeastRadius = 135, Margin = 26, BoxCorner = 62;
    const float RingByHole = 1.16f;
    const float ClosingSeconds = 0.3f, WidestAtFirst = 1.7f;
    const float HandReach = 330;

    // From the template
    public SceneObject GraphicType1 = null!;
    public SceneObject GraphicType2 = null!;
    public SceneObject HandsRoot = null!;
    public ClipPlayer Hand1 = null!;
    public SceneObject Arrow = null!;

    /// <summary>
    /// With y up, Top is the lower edge on the screen and Bottom the upper one.
    /// </summary>
    SKRect light, otherLight;   // from the middle of the screen, y up
    bool isRound, isOtherRound;
    double litAt;
    readonly List<Label> words = [];

    /// <summary>Where on the screen the hand points.</summary>
    public Vector2 LitPoint => new Vector2(light.MidX, light.MidY) + (Screen.Size / 2);

    /// <summary>
    /// A round light of radius 135 takes points up to 161 from its middle. The second light does
    /// not count here.
    /// </summary>
    public bool IsLit(Vector2 point) => isRound
        ? Vector2.Distance(point, LitPoint) <= (light.Width / 2) + Margin
        : SKRect.Inflate(light, Margin, Margin).Contains(point.X - (Screen.Width / 2), point.Y - (Screen.Height / 2));

    void CheckCircleAndHand()
    {
        litAt = Clock.Now;
        // The order matters: Light shows the rims that Follow checks, and Follow sets the light by
        // which the hand is placed.
        isRound = Light(GraphicType1, Guide.CurHighLightGo, Steps.GetCircleType(CurrentID) != GraphicType.Square);
        isOtherRound = Light(GraphicType2, Guide.OtherHighLightGo, mayBeRound: true);
        Follow();
        PlayHandAnim();
    }

    // Round suits what is small and about as high as wide.
    static bool Light(SceneObject rim, SceneObject? target, bool mayBeRound)
    {
        rim.Shown = target != null;
        var area = target != null ? ScreenArea.Of(target) : default;
        var (longer, shorter) = (Math.Max(area.Width, area.Height), Math.Min(area.Width, area.Height));
        // A target of 400 by 200 becomes round, since 400 is below 440; one of 400 by 150 becomes
        // square, since its limit is 330. Below 260 the proportions do not matter.
        var isRound = mayBeRound && longer < 440 && (longer < 260 || longer < shorter * 2.2f);
        (rim.Child("Round")!.Shown, rim.Child("Square")!.Shown) = (isRound, !isRound);
        return isRound;
    }

    public override void OnLateFrame()
    {
        Follow();
        KeepOutOfTheLight();
        Speak();
    }

    void Follow()
    {
        // Runs from 1 to 0 in 0.3 seconds, and its cube slows the end: halfway, wider is 1 + 0.7 *
        // 0.125, about 1.09.
        var closing = 1 - Math.Min(1, (float)(Clock.Now - litAt) / ClosingSeconds);
        var wider = 1 + ((WidestAtFirst - 1) * closing * closing * closing);
        // A target that is gone or hidden leaves the light where it was last.
        if (GraphicType1.Shown && Guide.CurHighLightGo.Live() is { ShownInTree: true } target)
            light = Around(target, isRound);
        if (GraphicType2.Shown && Guide.OtherHighLightGo.Live() is { ShownInTree: true } other)
            otherLight = Around(other, isOtherRound);
        // Two boxes that touch share one rim.
        var areOne = !isRound && !isOtherRound && light.IntersectsWith(otherLight);
        GraphicType2.Child("Square")!.Shown = !isOtherRound && !areOne;
        (BGMaskImg.Hole, BGMaskImg.Corner) = Place(GraphicType1, areOne ? SKRect.Union(light, otherLight) : light, isRound, wider);
        (BGMaskImg.OtherHole, BGMaskImg.OtherCorner) = Place(GraphicType2, otherLight, isOtherRound, wider);
        HandsRoot.Box!.Offset = new(light.MidX, light.MidY);
    }

    SKRect Around(SceneObject target, bool isRound)
    {
        var area = BGMaskImg.AreaOf(target);
        if (!isRound)
            area = WithWords(area, target);
        // A round target 100 wide would get 76, so it is raised to 135; one 400 wide gets 226.
        var radius = Math.Max(LeastRadius, (Math.Max(area.Width, area.Height) / 2) + Margin);
        return isRound ? new(area.MidX - radius, area.MidY - radius, area.MidX + radius, area.MidY + radius) : SKRect.Inflate(area, Margin, Margin);
    }

    // A badge that stands over the edge is not cut in two. Lists hold more than is seen.
    SKRect WithWords(SKRect area, SceneObject target)
    {
        words.Clear();
        if (target.GetBelow<ClipBox>() is null && target.GetBelow<ScrollBox>() is null)
            target.AllBelow(words);
        foreach (var label in words)
            if (label.Text != "" && label.Object.ShownInTree)
                area.Union(BGMaskImg.AreaOf(label.Object));
        return area;
    }

    static (SKRect Hole, float Corner) Place(SceneObject rim, SKRect area, bool isRound, float wider)
    {
        // Both directions grow by the same amount, taken from the height: at 1.7, a height of 200
        // adds 70 on each side.
        var hole = SKRect.Inflate(area, area.Height * (wider - 1) / 2, area.Height * (wider - 1) / 2);
        rim.Box!.Offset = new(hole.MidX, hole.MidY);
        rim.Box.Size = new Vector2(hole.Width, hole.Height) * (isRound ? RingByHole : 1);
        return (hole, isRound ? hole.Width / 2 : BoxCorner);
    }

    // The hand comes from below and from the right, unless the screen ends there.
    public void PlayHandAnim()
    {
        var hand = Steps.GetHandType(CurrentID);
        HandsRoot.Shown = hand != HandType.None && GraphicType1.Shown;
        if (!HandsRoot.Shown)
            return;
        // The hand changes sides when less than 330 is left between the middle of the light and
        // the edge of the screen.
        var fromAbove = hand is HandType.DownClick || light.MidY - HandReach < -Screen.Height / 2;
        var fromLeft = light.MidX + HandReach > Screen.Width / 2;
        var way = new Vector2(fromLeft ? -1 : 1, fromAbove ? -1 : 1);
        Hand1.Object.LocalScale = new(way, 1);
        // Measured from the middle of the light, as HandsRoot sits there. A light of 270 puts the
        // hand about 39 to the side and 39 down, and way mirrors both.
        Hand1.Object.Box!.Offset = new Vector2(Math.Min(light.Width / 7, 110), -light.Height / 7) * way;
        Hand1.Play(hand is HandType.DownClick or HandType.DownArrowClick ? nameof(HandType.Click) : $"{hand}", 0);
        // The arrow stands above the light, so it needs a hand from below and 330 free over the
        // upper edge.
        Arrow.Shown = !fromAbove && light.Bottom + HandReach < Screen.Height / 2 && isRound;
        Arrow.Box!.Offset = new(0, (light.Height / 2) + 120);
    }

    void PutOutLights()
    {
        // With the rims hidden, Follow does not measure the targets again, so the rectangles stay
        // empty.
        GraphicType1.Shown = GraphicType2.Shown = HandsRoot.Shown = false;
        BGMaskImg.Hole = BGMaskImg.OtherHole = light = otherLight = SKRect.Empty;
    }
}
