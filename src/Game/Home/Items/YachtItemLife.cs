namespace Tobrellan.Game;

/// <summary>What moves on an item in the look that it wears: lamps breathe, water runs, gold sparkles, what hangs swings.</summary>
public sealed class YachtItemLife : Component
{
    const string Lamp = "lamp";
    const float LampRadius = 100;   // of the piece

    // The points of a drawing that are worn as pieces of other names
    static readonly Dictionary<string, string> names = new() { ["flash"] = "trophycupflash", ["jet"] = "SPAni" };

    // Degrees to and fro. A single one hangs from its pivot, and the horse rocks on its own.
    static readonly Dictionary<string, float> swings = new() { ["chandelier"] = 0.8f, ["pendant"] = 1.4f, ["mirrorBall"] = 1.2f, ["horse"] = 2.2f };
    const double SwingSeconds = 3.2;

    readonly List<SceneObject> parts = [];
    int shown;
    float swing;

    public override void OnFrame()
    {
        if (swing != 0)
            Object.LocalAngles = new(0, 0, swing * (float)Math.Sin(Clock.Now / SwingSeconds * Math.Tau));
    }

    public void Show(int picture)
    {
        if (picture == shown)
            return;
        shown = picture;
        Wear(YachtPlan.Shipped.Find(Get<YachtItem>()!.ID)?.Skins.FirstOrDefault(look => look.Skin == picture), scale: 1);
    }

    public void Wear(YachtPlan.Look? look, float scale)
    {
        parts.ForEach(static part => part.Destroy());
        parts.Clear();
        (swing, Object.LocalAngles) = (0, default);
        if (look is null)
            return;

        // Rubbish that has been cleared away cannot be held any more.
        var outlines = Outlines();
        outlines.ForEach(outline => outline.Enabled = !look.IsNothing);
        if (outlines.Count == 1)
            swing = swings.GetValueOrDefault(Object.Name);
        foreach (var light in look.Lights ?? [])
            Breathe(Put(Lamp, light, scale), light[2] * scale / LampRadius);
        foreach (var (kind, point) in look.Points ?? [])
            Put(kind, point, scale);
    }

    List<HitShape> Outlines()
    {
        var outlines = new List<HitShape>();
        Object.GetAll(outlines);
        return outlines;
    }

    SceneObject? Put(string kind, float[] point, float scale)
    {
        var template = $"pieces/home-{kind}";
        if (!Assets.Has(template) || Templates.Load(template)?.Copy(Object) is not { } part)
            return null;
        part.Name = names.GetValueOrDefault(kind, kind);
        part.LocalPosition = YachtPlan.Place(point) * scale;
        var pictures = new List<SceneVisual>();
        part.AllBelow(pictures, hidden: true);
        foreach (var picture in pictures)
            picture.Order = Get<SceneSprite>()!.Order + 1;
        parts.Add(part);
        return part;
    }

    void Breathe(SceneObject? lamp, float size)
    {
        if (lamp?.GetBelow<SceneSprite>(hidden: true) is not { } light)
            return;
        lamp.LocalScale = new Vector3(size);
        light.FadeTo(0.05f, 1.1 + parts.Count % 4 * 0.23).Ease(Ease.InOutSine).Loops(0, backAndForth: true);   // neighbours out of step
    }
}
