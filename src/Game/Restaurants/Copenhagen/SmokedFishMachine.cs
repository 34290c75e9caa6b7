namespace Tobrellan.Game;

/// <summary>A smoking oven. Fish are hung and taken while its door is open, and smoke behind it.</summary>
public class SmokedFishMachine : Component
{
    const int openDoor = 1, closedDoor = 2;

    public HookCtr[] hookCtrs = [];   // of the oven's level
    public SceneObject FireAniCtr = null!;

    ClipPlayer door = null!;
    Particles chimney = null!;

    public bool IsOpen { get; private set; } = true;

    public int GetStoveState() => IsOpen ? openDoor : closedDoor;

    public void SetUp(HookCtr[] hooks)
    {
        var parts = Child("Door")!;
        hookCtrs = hooks;
        (FireAniCtr, door, chimney) = (parts.Child("Fire")!, parts.Get<ClipPlayer>()!, parts.Child("Smoke")!.Get<Particles>()!);
    }

    public bool addSlot(int SlotId) => IsOpen && Array.Find(hookCtrs, hook => hook.hookState == HookCtr.HookState.none)?.addFish(SlotId) == true;

    public void CloseTheDoor()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        door.Play("close");
        if (!Array.Exists(hookCtrs, hook => hook.hookState is HookCtr.HookState.waitWork or HookCtr.HookState.working))
            return;
        FireAniCtr.Shown = true;
        chimney.Play();
        foreach (var hook in hookCtrs)
            hook.StartMakeProduct();
    }

    public void OpenTheDoor()
    {
        if (IsOpen)
            return;
        IsOpen = true;
        door.Play("open");
        FireAniCtr.Shown = false;
        chimney.Stop();
    }
}
