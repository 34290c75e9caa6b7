namespace Tobrellan.Game;

/// <summary>The ticket at the beginning of a track. One that can still be bought says so.</summary>
public sealed class PassTag : Component
{
    public PassTrack Track;

    // From the template
    public Button Tap = null!;
    public SceneObject Caption = null!;   // the track's name
    public SceneObject? Offer;            // "Unlock"

    public void Refresh()
    {
        var isOwned = BattlePassActivity.Instance.Owns(Track);
        Caption.Shown = isOwned;
        Offer?.Shown = !isOwned;
    }
}
