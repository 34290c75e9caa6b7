/*
 * Holds two particle systems and a clip player for its component; each may be null, so test before
 * use.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DessertCocoPotEffectCtrl : Component
{
    public Particles? SteamPS;
    public Particles? BurntPS;
    public ClipPlayer? timeAnim;

    public void CtrlWorkAni(bool isShow) { }
    public void CtrlBurnPs(bool isShow) { }
    public void ClearAllPs() { }
    public void DisPlayPS(Particles? ps, bool isPlay) { }
}
