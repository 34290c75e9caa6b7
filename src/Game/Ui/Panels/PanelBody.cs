namespace Tobrellan.Game;

/// <summary>Swallows the clicks that miss a panel's controls. They would rise to the backdrop, which may close the panel.</summary>
public sealed class PanelBody : Component, IClick
{
    public void OnClick(PointerData pointer) { }
}
