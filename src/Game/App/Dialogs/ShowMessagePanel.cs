namespace Tobrellan.Game;

/// <summary>A message that stands in its template.</summary>
public class ShowMessagePanel : TopPanel
{
    public Button OKBtn = null!;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    public override void Init()
    {
        base.Init();
        OKBtn.Click.Add(Close);
    }
}
