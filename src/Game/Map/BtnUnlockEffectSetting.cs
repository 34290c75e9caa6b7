/*
 * Both Init overloads have empty bodies, so calling either does nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class BtnUnlockEffectSetting : Component
{
    public void Init(int btnSort) { }
    public void Init(float levelBtnPosZ) { }
}
