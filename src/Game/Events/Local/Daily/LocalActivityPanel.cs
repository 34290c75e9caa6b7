namespace Tobrellan.Game;

/// <summary>Describes one of the small goals. Its button closes it, and may lead into a level.</summary>
public abstract class LocalActivityPanel : OfferPanel
{
    // From the template
    public SceneObject BG = null!;
    public Button EnterBtn = null!;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Top;
    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        EnterBtn.Click.Add(() =>
        {
            VoiceManager.PlayTouch(true);
            EnterStart();
        });
    }

    protected override void Fill() => RefreshInfo();

    public virtual void RefreshInfo() { }

    public virtual void EnterStart() => Close();
}

/// <summary>The guests who only want drinks.</summary>
public sealed class ActivityDrinkPanel : LocalActivityPanel;

/// <summary>The fruit that combos make.</summary>
public sealed class ActivityFruitPanel : LocalActivityPanel;
