using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>Shows what is in a box, beside it. A tap anywhere closes it, and so do three seconds.</summary>
public sealed class PrizeBubble : Component
{
    const double Stay = 3;
    const double Grow = 0.2;

    // From the template. The items are filled from the left; those that are left over hide.
    public SceneObject Plate = null!;
    public SceneObject Items = null!;
    public Button Catcher = null!;

    public override void OnCreate()
    {
        Catcher.Click.Add(Close);
        (Plate.Shown, Catcher.Object.Shown) = (false, false);
    }

    public void Show(SceneObject box, List<ResultRewards> rewards)
    {
        if (rewards.Count == 0)
            return;
        VoiceManager.PlayTouch(true);
        for (var i = 0; i < Items.Count; i++)
        {
            Items[i].Shown = i < rewards.Count;
            if (Items[i].Shown)
                Items[i].Get<NormalItem>()!.FillInfo(rewards[i].id, rewards[i].num, imgSetNativeSize: false);
        }
        Tweens.Kill(Plate);
        (Plate.Shown, Catcher.Object.Shown) = (true, true);
        Plate.Position = box.Position;
        Plate.LocalScale = Vector3.Zero;
        Plate.ScaleTo(1, Grow).Ease(Ease.OutBack);
        Cancel(nameof(Close));
        After(Stay, nameof(Close));
    }

    public void Close()
    {
        Cancel(nameof(Close));
        Catcher.Object.Shown = false;
        Tweens.Kill(Plate);
        Plate.ScaleTo(0, Grow).OnDone(() => Plate.Shown = false);
    }
}
