using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The rice cooker: always at work until it is full, then it gives portion after portion.</summary>
public class BangkokSunsetRiceMachine : BaseProductManager
{
    const float lowest = 0.45f;   // of the heap's height, with one portion left

    // From the scene
    public SceneObject? rice;

    public int curIngredientCount;
    public int maxIngredientCount = 1;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        var machines = CDManager.Data<MachineInfoTable>();
        maxIngredientCount = Math.Max(1, machines.GetDeviceUsableCount(machines.GetPlayerCurrentDeviceTableIDFormGameID(PlayerRuntimeData.LevelRegion, deviceID), deviceLv));
        SetRiceSprites();
        AutoWork();
    }

    public void AutoWork() => Run(StartMaking());

    public override void WorkDone()
    {
        curIngredientCount = maxIngredientCount;
        SetRiceSprites();
        VoiceManager.PlayFoodComplete(true);
    }

    public void UseIngredient()
    {
        curIngredientCount--;
        SetRiceSprites();
        if (curIngredientCount > 0)
            return;
        Work.Take();
        AutoWork();
    }

    /// <summary>The heap sinks with every portion.</summary>
    public void SetRiceSprites()
    {
        rice?.Shown = curIngredientCount > 0;
        rice?.LocalScale = new(1, lowest + ((1 - lowest) * curIngredientCount / maxIngredientCount), 1);
    }
}
