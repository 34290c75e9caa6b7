namespace Tobrellan.Game;

/// <summary>A panel that bounces in before all others of its layer and closes by its cross, if it has one.</summary>
public abstract class TopPanel : WinBase
{
    protected virtual UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Top;

    /// <summary>A tap beside it closes it too.</summary>
    protected virtual bool ClosesOnBackdrop => false;

    public override void Init()
    {
        base.Init();
        UseLayer(Layer);
        CloseBtn?.Click.Add(Close);
        if (ClosesOnBackdrop)
            Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        Fill();
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    /// <summary>At every opening, before it comes in.</summary>
    protected virtual void Fill() { }

    // One that was closed while it came in would stay on the screen.
    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        if (!IsOpened)
            PlayReviveAnimation();
    }
}
