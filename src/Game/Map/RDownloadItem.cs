/*
 * Keeps an id, a flip number and a building for one entry; its methods have empty bodies.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RDownloadItem : Component
{
    public int Id;
    public int IsFlip;
    public CityBuilding? CityBuildingComp;

    public void Init(List<string> labels, Action? callback) { }
    public void RefreshItem() { }
    public void RefreshState() { }
    public void OnStartDownload() { }
}
