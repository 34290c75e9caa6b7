namespace Tobrellan.Game;

/// <summary>What swims in a tom yum looks charred while the soup is burnt.</summary>
public class BangkokSunsetTomYumBurn : Component, IResetsWithFood
{
    static readonly Color charred = new(0.3f, 0.22f, 0.22f, 1);

    public void SetBurn(bool isBurn) => Get<SceneSprite>()?.Tint = isBurn ? charred : Color.White;

    public void OnReset() => SetBurn(false);
}
