/*
 * Builds the scene objects for pets. AddPlaces lays out the empty, numbered places under a
 * PetRootManager, and Build turns a template's values into a NewPetItem with a house, a pet and
 * perhaps a second pet. AddItem makes the holder that knows its prop and room, and AddFigure hangs
 * the animated rig below it. PetPosItem later loads such an option into its place.
 */
namespace Tobrellan.Game;

/// <summary>Builds a pet with its house, from its line in the feature's paths.</summary>
public sealed class PetMaker : ITemplateBuilder
{
    const int Order = 1090;   // before the furniture, behind what hangs from the ceiling
    const float Size = 0.56f, BesideHouse = 1.6f;
    const int Hop = 0, Play = 1, Nap = 2, Love = 3, Calm = 4;   // the clips of the rig

    /// <summary>The places of the pet table, which takes those of the rooms in their order.</summary>
    public static void AddPlaces(SceneObject floor, YachtPlan plan)
    {
        var root = new SceneObject("Pets", floor).Add<PetRootManager>();
        // The order of rooms and of spots within them gives the places their numbers. Saved
        // choices are kept by number, so reordering the plan would move them to other places.
        foreach (var point in plan.Rooms.Where(static room => room.Floor == 1).SelectMany(static room => room.Pets.Select(at => YachtPlan.Place(room.Origin) + YachtPlan.Place(at))))
        {
            var place = new SceneObject($"Place{root.PetPosList.Count + 1}", root.Object) { LocalPosition = point }.Add<PetPosItem>();
            // Cannot be pressed until PetPosItem.Init finds an option of which the player owns
            // something.
            var shape = place.Object.Add<HitShape>();
            (shape.Offset, shape.Size, shape.Enabled) = (new(0, 0.8f), new(2, 2.2f), false);
            place.Object.Add<SceneSprite>().Order = Order;   // a shape is pressed in the order of its picture
            // Added before it is counted, so the first place gets number 1, which
            // GetPetPosItemByPosIndex turns back into slot 0.
            root.PetPosList.Add(place);
            place.PosIndex = root.PetPosList.Count;
        }
        // One set of stars serves the whole floor; OnReplaceApply moves it to the place that has
        // changed.
        root.ReplacePS = Templates.Load("pieces/pet-stars")!.Copy(root.Object);
    }

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        // A missing name or a text that is no whole number throws, so a faulty line stops the
        // build.
        int Number(string name) => int.Parse(values[name]);
        var option = template.Add<NewPetItem>();
        option.PetHouse = AddItem(template, "House", Number("house"), Number("room"), default);
        YachtFloorMaker.Picture("Picture", option.PetHouse.ItemObj, values["housePicture"], default, Order);

        option.MPet = AddItem(template, "Pet", Number("pet"), Number("room"), new Vector3(0, Number("seat") / Screen.PerUnit, 0));
        AddFigure(option.MPet, values["kind"], values["look"], Number("house"));
        // Only the second pet is optional, but it needs a look of its own. Without it
        // SecondCatItem stays null and NewPetItem passes over it.
        if (!values.ContainsKey("second"))
            return;
        option.SecondCatItem = AddItem(template, "SecondPet", Number("second"), Number("room"), new Vector3(BesideHouse, 0, 0));
        AddFigure(option.SecondCatItem, values["kind"], values["secondLook"], Number("house"));
    }

    static PetItem AddItem(SceneObject option, string name, int prop, int room, Vector3 place)
    {
        // PetItem hides, tints and scales the inner Item, while the holder keeps the position; the
        // seat height is therefore untouched by the entrance.
        var item = new SceneObject(name, option) { LocalPosition = place }.Add<PetItem>();
        (item.propID, item.RoomID, item.ItemObj) = (prop, room, new SceneObject("Item", item.Object));
        return item;
    }

    static void AddFigure(PetItem item, string kind, string look, int house)
    {
        // A clownfish comes to 0.75 * 0.56 = 0.42 of the rig's size, the others to 0.56.
        var figure = new SceneObject("Figure", item.ItemObj) { LocalScale = new Vector3(kind == "clownfish" ? 0.75f * Size : Size) };
        var rig = figure.Add<Rig>();
        (rig.File, rig.Look, rig.Order) = ("rigs/pet", look, Order + 1);
        // A kind that is not listed gets the plain behaviour.
        item.aniCtr = kind switch
        {
            "clownfish" => figure.Add<ClownfishPetAnimCtrl>(),
            "bunny" => figure.Add<EasterPetAnimCtrl>(),
            "parrot" => figure.Add<PattorPetAnimCtrl>(),
            "ghost" => AddGhost(figure),
            _ => figure.Add<PetAnimCtrl>(),
        };
        (item.aniCtr.unLockAniItemID, item.aniCtr.unLockAniIndex, item.aniCtr.notHaveHouseAnimIndex) = (house, Love, Calm);
        if (kind is not ("ghost" or "clownfish"))
            return;
        // Sits on the parent of the rig, so the drifting adds to whatever clip the figure plays.
        var drift = item.ItemObj.Add<ClipPlayer>();
        (drift.File, drift.Auto) = ("rigs/pet-drift", kind);
    }

    static GhostPetAnimCtrl AddGhost(SceneObject figure)
    {
        var ghost = figure.Add<GhostPetAnimCtrl>();
        (ghost.UnLockAniIndexList, ghost.HaveHouseAppearAniIndex) = ([Hop, Play, Nap, Love, Calm], Love);
        (ghost.NoHouseAniIndexList, ghost.NoHouseAppearAniIndex) = ([Play, Calm], Hop);
        return ghost;
    }
}
