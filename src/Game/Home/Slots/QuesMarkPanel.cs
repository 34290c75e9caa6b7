namespace Tobrellan.Game;

/// <summary>The slot machine's list of prizes. A tap puts it away.</summary>
public sealed class QuesMarkPanel : Component
{
    public override void OnCreate() => Get<Button>()?.Click.Add(() => Object.Shown = false);
}
