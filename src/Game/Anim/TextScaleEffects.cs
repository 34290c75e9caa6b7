/*
 * Stores the tuning of a text scaling effect, with a rise that is off by default though its speed
 * is already set.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TextScaleEffects : Component
{
    public float m_time = 2;
    public float m_Percentage = 0.5f;
    public float m_ScalePower = 1.5f;
    public float m_alpha = 1;
    public bool IsRise;
    public float m_RiseSpeed = 50;

    public void Init() { }
}
