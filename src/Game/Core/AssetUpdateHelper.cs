namespace Tobrellan.Game;

public partial class AssetUpdateHelper : Singleton<AssetUpdateHelper>
{
}
