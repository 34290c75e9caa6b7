namespace Tobrellan.Game;

/// <summary>A noodle pot. What it was filled with decides what becomes of the noodles.</summary>
public class KhaoSoiMachineManager : Component, IHoldsSmokeBack
{
    const int oil = 1;

    // From the scene
    public SceneObject waterObj = null!;
    public SceneObject oilObj = null!;

    public bool isOil;
    public bool isWater;

    /// <summary>In water nothing smokes.</summary>
    public bool HoldsSmokeBack => isWater;

    public override void OnCreate() => Restore();

    public bool IsEmpty() => !isWater && !isOil;
    public bool IsWater() => isWater;
    public bool IsOil() => isOil;

    public bool AddOil() => Fill(ref isOil, oilObj, "Awork1");
    public bool AddWater() => Fill(ref isWater, waterObj, "Bwork1");
    public bool AddSlot(int slotId) => slotId == oil ? AddOil() : AddWater();

    bool Fill(ref bool holds, SceneObject liquid, string clip)
    {
        if (!IsEmpty())
            return false;
        holds = liquid.Shown = true;
        liquid.Get<ClipPlayer>()?.Play(clip);
        GameLogicManager.InScene?.PlayElasticAnimation(liquid);
        return true;
    }

    public void Restore()
    {
        isWater = isOil = false;
        HideSprite();
    }

    /// <summary>The noodles bring their own picture.</summary>
    public void HideSprite() => waterObj.Shown = oilObj.Shown = false;
}
