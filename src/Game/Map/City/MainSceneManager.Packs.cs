/*
 * Queues the growth package and the mixed gift pack, each if CanSell holds and its own manager
 * agrees.
 */
namespace Tobrellan.Game;

// Packs that open by themselves when they are new.
public partial class MainSceneManager
{
    public void CheckAutoOpenGrowthPackage()
    {
        // The pattern also fails for a missing manager, so the state is not asked then.
        if (CanSell && GrowthPackageDataMgr.Instance is { IsNewData: true } package && package.CheckGrowthPackageState())
            Queue(CommonDefine.Common.GrowthPackagePanel);
    }

    public void CheckAutoOpenMixGiftPackPanel()
    {
        if (CanSell && MixGiftPackMgr.Instance.CheckAutoOpenPanel())
            Queue(CommonDefine.Common.MixGiftPackWindow);
    }
}
