/*
 * Carries a list of AnimWeight entries on a component, empty rather than null at the start.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MapSpineAnimCtrl : Component
{
    public List<AnimWeight> AnimWeightList = [];

    public void PlayNextAnim() { }
    public int GetIndexFormWeight(List<AnimWeight> list) => 0;
}
