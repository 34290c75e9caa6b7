namespace Tobrellan.Game.ConfigureTable;

public sealed class PetReplaceInfoTable : ConfigTable<HomePetInfo>
{
    public List<HomePetInfo> PetReplaceInfo { get => Rows; set => Rows = value; }
}
