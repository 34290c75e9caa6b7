namespace Tobrellan.Game;

/// <summary>
/// A disc of prizes below a pointer ("pieces/prize-wheel"). It only shows: whoever lets it turn has drawn, granted and saved the
/// prize before.
/// </summary>
public class PrizeWheel : Component
{
    const float PointerKick = 18;

    // From the template
    public SceneObject Disc = null!;
    public SceneObject Slot = null!;      // copied for each prize
    public SceneObject Pointer = null!;
    public SceneObject Hub = null!;
    public Image Selected = null!;        // over the winning slice
    public WheelLamps Lamps = null!;
    public int SlotCount = 8;

    /// <summary>Clockwise from the top.</summary>
    public IReadOnlyList<SceneObject> Slots => slots;

    readonly List<SceneObject> slots = [];
    int slice;

    float SliceAngle => 360f / SlotCount;

    public override void OnCreate() => MakeSlots();

    void MakeSlots()
    {
        if (slots.Count > 0)
            return;
        for (var i = 0; i < SlotCount; i++)
        {
            var slot = Slot.Copy(Disc);
            slot.Name = $"Slot{i}";
            slot.LocalAngles = new(0, 0, -i * SliceAngle);
            slot.Shown = true;
            slots.Add(slot);
        }
        Slot.Shown = false;
        Selected.Fill = 0;
    }

    public void Fill(IReadOnlyList<Goods> prizes, Func<Goods, string>? write = null)
    {
        MakeSlots();
        for (var i = 0; i < slots.Count; i++)
        {
            slots[i].Shown = i < prizes.Count;
            if (i < prizes.Count)
                FillSlot(slots[i], prizes[i], write?.Invoke(prizes[i]) ?? $"x{prizes[i].Count}");
        }
    }

    static void FillSlot(SceneObject slot, Goods prize, string count)
    {
        slot.Child("PropIcon")!.Get<Image>()!.Sprite = PropIcon.InUse(prize.Id, PropIcon.GoldCity);
        slot.Child("PropText")!.Get<Label>()!.Text = count;
    }

    /// <summary>Turns without end, until it is to stop.</summary>
    public void Idle(double secondsPerTurn = 0.8)
    {
        Selected.Fill = 0;
        Tweens.Kill(Disc);
        Disc.TurnBy(-360, secondsPerTurn).Ease(Ease.Linear).Loops(0);
    }

    /// <summary>Brings a slot below the pointer, from wherever the disc stands.</summary>
    public void SpinTo(int slot, Action done, int turns = 2, double seconds = 2, Ease ease = Ease.OutQuad)
    {
        Tweens.Kill(Disc);
        Selected.Fill = 0;
        var way = (Disc.LocalAngles.Z - slot * SliceAngle) % 360;
        if (way < 0.01f)
            way += 360;
        Disc.TurnBy(-360 * turns - way, seconds).Ease(ease).OnDone(done);
    }

    /// <summary>Lights the slice below the pointer and swells its prize.</summary>
    public void ShowWon(int slot, Action done)
    {
        Lamps.Play(LampPlay.Blink);
        Selected.Alpha = 1;
        Selected.FillTo(1, 0.5).OnDone(() =>
        {
            slots[slot].ScaleTo(1.2f, 0.6);
            Selected.FadeTo(0, 0.2).Ease(Ease.InQuad).Loops(8, backAndForth: true).OnDone(() =>
            {
                slots[slot].ScaleTo(1, 0.6);
                done();
            });
        });
    }

    /// <summary>All prizes go back behind the hub, and others come out.</summary>
    public void Exchange(IReadOnlyList<Goods> prizes, double pause = 1.5, Action? done = null)
    {
        foreach (var slot in slots)
            slot.ScaleTo(0, 0.3);
        After(0.3, () => Fill(prizes));
        After(0.3 + pause, () =>
        {
            foreach (var slot in slots)
                slot.ScaleTo(1, 0.3).Ease(Ease.OutBack);
            done?.Invoke();
        });
    }

    /// <summary>The first slot on top again.</summary>
    public void Rest()
    {
        Tweens.Kill(Disc);
        Disc.LocalAngles = Vector3.Zero;
        Selected.Fill = 0;
        Lamps.Play(LampPlay.Off);
    }

    // Each pin that passes kicks the pointer.
    public override void OnFrame()
    {
        var now = (int)MathF.Floor((Disc.LocalAngles.Z + SliceAngle / 2) / SliceAngle);
        if (now == slice)
            return;
        slice = now;
        Tweens.Kill(Pointer);
        Pointer.LocalAngles = new(0, 0, PointerKick);
        Pointer.TurnTo(0, 0.16).Ease(Ease.OutQuad);
    }
}
