namespace Tobrellan.Game;

/// <summary>A layer that a scene brings along to keep taps away. Opened and closed by its object's name.</summary>
public class MaskPanel : WinBase
{
    public override void OnFirstFrame()
    {
        UIManager.AddPanelToWinDic(Object.Name, this);
        Object.Shown = false;
    }

    public override void Open() => Object.Shown = true;

    public override void Close() => Object.Shown = false;

    public override void OnDestroy() => UIManager.RemovePanelFromWinDic(Object.Name);
}
