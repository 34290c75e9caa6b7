/*
 * Stores animation settings for a scene figure: two switches, a minimum and maximum gap, partner
 * objects and an index that starts at 0.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PeopleAnimHandle : Component
{
    public bool IsRandomPlay;
    public bool IsPaiZhao;
    public float gapMinTime;
    public float gapMaxTime;
    public List<SceneObject> partners = [];
    public int animIndex;

    public void SwitchAnimation(int idx) { }
}
