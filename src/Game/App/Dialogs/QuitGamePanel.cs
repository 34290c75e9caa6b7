/*
 * Wires one button to quitting the platform and the other to closing, with an animation each way.
 * A button that the template lacks is passed over.
 */
namespace Tobrellan.Game;

/// <summary>Asks on the title screen whether to leave the game.</summary>
public class QuitGamePanel : WinBase
{
    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Child("BG/QuitBtn")?.Get<Button>()?.Click.Add(QuitGame);
        Child("BG/CanCelBtn")?.Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
    }

    public void QuitGame() => Platform.Quit();

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }
}
