/*
 * Carries one colour as data and has no behaviour.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DevicesGlowHandle : Component
{
    public Color glowColer;
}
