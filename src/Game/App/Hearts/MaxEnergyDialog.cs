/*
 * Shows the full row of hearts from HeartDialog, drawn anew at each opening, with the usual
 * animations.
 */
namespace Tobrellan.Game;

/// <summary>All hearts are there.</summary>
public class MaxEnergyDialog : HeartDialog
{
    public override void Open()
    {
        base.Open();
        Object.ToFront();
        ShowHearts();
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
    }
}
