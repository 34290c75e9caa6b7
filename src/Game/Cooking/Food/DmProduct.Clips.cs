using System.Text;

namespace Tobrellan.Game;

// Food that moves by clips instead of pictures.
public partial class DmProduct
{
    public void PlayMakeProductDragonBonesAnim()
    {
        ShowClip();
        productAni?.Get<DmProductDBAnimHandle>()?.Init();
        PlayStage("work", "Nothing plays for device " + DeviceID + " at work");
    }

    public void PlayProductWorkDoneDrangonBonesAnim() => PlayStage("done", "Nothing plays for device " + DeviceID + " when it is done");
    public void PlayProductBurnDrangonBonesAnim() => PlayStage("burn", "Nothing plays for burnt food");

    void ShowClip()
    {
        if (productAni is { } ani)
            ani.Shown = true;
        if (ownPicture is { } picture)
            picture.Enabled = false;
    }

    void PlayStage(string stage, string complaint)
    {
        if (FoodClips.Of(stage, DeviceID, IngredientGameID, HaveChangeSide) is not { } steps)
        {
            Log.Info(complaint);
            if (stage == "done")
                ShowClip();
            PlayOwn(null, -1);
            return;
        }
        foreach (var step in steps)
            Take(stage, step);
    }

    void Take(string stage, FoodClips.Step step)
    {
        if (step.Says("prop") && !PropManager.IsUseCutDownCookTime)
            return;
        if (step.Says("free"))
        {
            if (Object.Parent?.GetAbove<DmProductContainer>() is { } place)
                place.Working = false;
            return;
        }
        if (step.Says("pictures"))
        {
            ShowPicturesInsteadOfClips();
            return;
        }
        if (step.Target.Length > 0)
        {
            PlayNeighbour(step);
            return;
        }

        if (step.Says("cup") && productAni is { } cup && CupDBOffSet.Length > 0)
            cup.LocalPosition = new(CupDBOffSet[Math.Clamp(IngredientLevel - 1, 0, CupDBOffSet.Length - 1)], 0);
        if (step.Says("hide") || step.Says("picture"))
        {
            if (step.Says("picture"))
                ShowPictureInsteadOfClip();
            else if (productAni is { } ani)
                ani.Shown = false;
            return;
        }
        if (stage != "burn" && !step.Says("keep") || step.Says("show"))
            ShowClip();
        if (step.Says("both") && ownPicture is { } picture)
        {
            picture.Enabled = true;
            Show(NormalSprites);
        }
        PlayOwn(ClipName(step.Clip), step.Times);
    }

    void PlayOwn(string? clip, int times)
    {
        if (productAni is not { } ani)
            return;
        if (clip is not null && (Object.GetAbove<IChangesFoodClips>() ?? GameLogicManager.InScene as IChangesFoodClips) is { } pot)
        {
            clip = pot.FoodClip(this, clip);
            if (clip is null)
            {
                ani.Shown = false;
                return;
            }
        }
        ani.Get<DmProductDBAnimHandle>()?.PlayDrangonAnimation(clip, times);
    }

    // A number is a place among all that moves on the plate.
    void PlayNeighbour(FoodClips.Step step)
    {
        var target = Child(step.Target)?.Get<DmProductDBAnimHandle>();
        if (int.TryParse(step.Target, out var index))
        {
            var neighbours = Neighbours();
            target = index < neighbours.Count ? neighbours[index] : null;
        }
        if (target is null)
            return;
        target.Object.Shown = !step.Says("hide");
        if (step.Clip.Length > 0)
            target.PlayDrangonAnimation(ClipName(step.Clip), step.Times);
    }

    List<DmProductDBAnimHandle> Neighbours()
    {
        var found = new List<DmProductDBAnimHandle>();
        Object.Parent?.AllBelow(found, hidden: true);
        return found;
    }

    void ShowPicturesInsteadOfClips()
    {
        var pictures = new List<SceneSprite>();
        productAni?.Parent?.AllBelow(pictures, hidden: true);
        var clips = Neighbours();
        for (var i = 0; i < pictures.Count; i++)
        {
            pictures[i].Enabled = true;
            if (i >= clips.Count)
                break;
            clips[i].Object.Shown = false;
        }
    }

    /// <summary>Fills in the levels: "work{I}_{O}" is "work2_3".</summary>
    string ClipName(string pattern)
    {
        var name = new StringBuilder();
        for (var at = 0; at < pattern.Length; at++)
        {
            if (pattern[at] != '{')
            {
                name.Append(pattern[at]);
                continue;
            }
            var end = pattern.IndexOf('}', at);
            name.Append(LevelOf(pattern[(at + 1)..end]));
            at = end;
        }
        return name.ToString();
    }

    // I: ingredient, D: device that cooks, O: device of the looks, G: the ingredient's number, S: first place of a row or another
    string? LevelOf(string what) => what switch
    {
        "I" => IngredientLevel.ToString(),
        "G" => IngredientGameID.ToString(),
        "D" => DeviceLevelOfTable(DeviceID).ToString(),
        "O" => (OfDeviceLevel = DeviceLevelOfTable(OfDeviceID)).ToString(),
        "O#" => (OfDeviceLevel = DeviceLevel(OfDeviceID)).ToString(),
        "S" => Object.GetAbove<DmProductContainer>()?.Object.Index == 0 ? "1" : "2",
        "AB3" => DeviceLevel(3) == 1 ? "A" : "B",
        ['I', .. var food] => FoodLevel(int.Parse(food)).ToString(),
        ['D', .. var device] when int.Parse(device) is var number => (number > 1000 ? DeviceLevelOfTable(number) : DeviceLevel(number)).ToString(),
        _ => "",
    };
}
