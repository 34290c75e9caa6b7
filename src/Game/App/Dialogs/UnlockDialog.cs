/*
 * Lets the player claim an item: the click closes the dialog while a copy of the item flies on.
 */
namespace Tobrellan.Game;

/// <summary>Shows a new item, which then flies to the top bar.</summary>
public class UnlockDialog : TopPanel
{
    const int BagTarget = 3;

    public SceneObject Item = null!;
    public Button EnterBtn = null!;

    public override void Init()
    {
        base.Init();
        EnterBtn.Click.Add(Claim);
    }

    void Claim()
    {
        // The copy hangs on the dialog's parent, so it does not depend on the dialog staying open.
        // Without a target it shrinks where it is.
        var flying = Item.Copy(Object.Parent);
        flying.Position = Item.Position;
        if (UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform()?.ElementAtOrDefault(BagTarget) is { } bag)
            flying.MoveTo(bag.Position, 1);
        flying.ScaleTo(0, 1.2).OnDone(flying.Destroy);
        Close();
    }
}
