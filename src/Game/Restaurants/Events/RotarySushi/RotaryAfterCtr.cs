namespace Tobrellan.Game;

/// <summary>A carrier that passes the guests. It offers its dish once on each seat, in their order.</summary>
public sealed class RotaryAfterCtr : Component
{
    const float flight = 0.3f;   // seconds until the empty holder is cleared away

    float[] seatPos = [];   // where each seat begins, and where the last one ends
    UnRotarySushiGameLogicManager kitchen = null!;
    SceneObject? holder;
    int seatPosId;   // the next one to try

    public void SetUp(UnRotarySushiGameLogicManager level, float[] seats) => (kitchen, seatPos) = (level, seats);

    public override void OnFrame()
    {
        var riding = kitchen.containerGroupCtr.HolderOn(Object);
        if (riding != holder)
            (holder, seatPosId) = (riding, 0);
        if (holder is null || !ContainerGroupCtr.IsRunning)
            return;
        var x = Object.Position.X;
        while (seatPosId < seatPos.Length - 1 && x >= seatPos[seatPosId + 1])
            seatPosId++;
        if (seatPosId == seatPos.Length - 1 || x < seatPos[seatPosId])
            return;
        var place = holder.Get<DmProductContainer>()!;
        if (kitchen.CheckIsCanServe(place, seatPosId) && kitchen.IsTeaching(holder))
            return;   // tried again when the lesson is over
        if (kitchen.Serve(place, seatPosId++))
            Run(waitFly(holder));
    }

    // The dish itself is on its way to the guest.
    IEnumerator<Wait> waitFly(SceneObject empty)
    {
        kitchen.containerGroupCtr.Unload(Object);
        empty.Shown = false;
        yield return Wait.Seconds(flight);
        empty.Live()?.Destroy();
    }
}
