/*
 * Gives the tiles of the logo editor their common behaviour. Refresh stores place and part, sets
 * the mark and calls the subclass's Draw; a click sends Value and Part to the logo panel.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>Something to pick in the logo editor.</summary>
public abstract class GuildLogoChoice : Component
{
    // From the template
    public Image selectImg = null!;
    public Button Window = null!;

    protected int Index { get; private set; }
    protected GuildInfoLogoElement Part { get; private set; }

    /// <summary>What the logo's number holds for this place.</summary>
    protected virtual int Value => Index;

    public override void OnCreate() => Window.Click.Add(Pick);

    public void Refresh(int listIndex, int logoIndex, int logoPart)
    {
        (Index, Part) = (listIndex, (GuildInfoLogoElement)logoPart);
        // Compares places in the list, not Value; for signs the two can differ, so callers pass a
        // place.
        selectImg.Object.Shown = listIndex == logoIndex;
        Draw();
    }

    protected abstract void Draw();

    void Pick()
    {
        VoiceManager.PlayTouch(true);
        // The mark doubles as the state: a tile that is already chosen sends nothing.
        if (!selectImg.Object.Shown)
            MessageManager.Instance.DispatchMessage(CommonDefine.Common.GuildLogoPanel, "Part", Value, (int)Part);
    }
}
