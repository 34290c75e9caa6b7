/*
 * Keeps a list of SpineAnimCtrl and one callback that takes an int; SetAniChangeCB replaces the
 * earlier callback instead of adding to it.
 */
namespace Tobrellan.Game;

/// <summary>Plays animations one after another.</summary>
[Pending]
public partial class MulitiSpAni : Component
{
    public List<SpineAnimCtrl> SpAniList = [];
    public Action<int>? AnimChangeCallback;
    public void PlayAniList() { }
    public void SetAniChangeCB(Action<int> cb) => AnimChangeCallback = cb;
    public void SetAniActive(int showAniIndex) { }
}
