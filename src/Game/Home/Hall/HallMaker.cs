/*
 * Builds the hall under the template from the shipped YachtPlan. Build places the room at the
 * hall's origin, adds one picture for each shell part and passes the planned items to AddItem,
 * which gives each a picture, tap shapes and its item component. Item positions, outlines and
 * markers are all multiplied by the hall's scale, so they stay aligned.
 */
namespace Tobrellan.Game;

/// <summary>Builds the festival hall from the yacht's plan.</summary>
public sealed class HallMaker : ITemplateBuilder
{
    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        var hall = YachtPlan.Shipped.Hall;
        var room = new SceneObject("Room", template) { LocalPosition = YachtPlan.Place(hall.Origin) };
        foreach (var part in hall.Shell)
            YachtFloorMaker.Picture("Shell", room, $"Assets/Home/ActivityHome/Shell/shell-{part.Z}", default, part.Z);
        foreach (var item in hall.Items)
            AddItem(room, item, hall.Scale);
    }

    static void AddItem(SceneObject room, YachtPlan.Item plan, float scale)
    {
        var everyday = $"{CommonDefine.Common.ActivityYachtSkinsPath}yachtItem_{plan.Id}";
        var picture = YachtFloorMaker.Picture(plan.Name, room, everyday, YachtPlan.Place(plan.At) * scale, plan.Z);
        foreach (var outline in plan.Tap)
        {
            var shape = picture.Object.Add<HitShape>();
            (shape.Form, shape.Points) = (HitForm.Polygon, [.. outline.Select(point => YachtFloorMaker.Flat(point) * scale)]);
        }
        picture.Object.Add<YachtItemLife>();
        var item = picture.Object.Add<ActivityYachtItem>();
        // The item named centrepiece also gets a hidden copy of the stage under its picture; if
        // that template does not load, the item is built without one.
        if (plan.Name == "centrepiece" && Templates.Load("pieces/hall-stage")?.Copy(picture.Object) is { } stage)
            (stage.Name, stage.Shown) = ("Stage", false);
        (item.id, item.sprRender, item.Middle, item.IsBuiltIn) = (plan.Id, picture, YachtFloorMaker.Flat(plan.Marker) * scale, plan.Change == "glow");
    }
}
