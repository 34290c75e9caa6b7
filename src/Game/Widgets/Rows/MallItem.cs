namespace Tobrellan.Game;

[Pending]
public partial class MallItem : Component
{
    public void SetIsTutorialProp() { }
    public void CheckAndRefreshNoAdsIcon() { }
}
