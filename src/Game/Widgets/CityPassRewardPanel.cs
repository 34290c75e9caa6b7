namespace Tobrellan.Game;

[Pending]
public partial class CityPassRewardPanel : Component
{
    public void FillInfo(List<int> mPropIds, List<int> mPropCounts, int mNameId, Sprite? mCitySpr, Action? mCallBack) { }
    public void Open() { }
    public void FireworkPsStop() { }
}
