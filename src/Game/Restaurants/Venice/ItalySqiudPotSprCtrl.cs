namespace Tobrellan.Game;

/// <summary>A position for a squid pot: the open pot, or its lid while it is not bought.</summary>
public class ItalySqiudPotSprCtrl : Component
{
    public SceneObject OpenSpr => Object;
    public SceneObject? CloseSpr => Object.Parent?.Child(Object.Name + " free");

    public void SetSquidPotSpr(bool isOpen)
    {
        OpenSpr.Shown = isOpen;
        CloseSpr?.Shown = !isOpen;
    }
}
