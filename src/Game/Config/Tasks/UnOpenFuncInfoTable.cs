/*
 * Finds the opening rule of a menu button by its id. MakeDirectory fills the dictionary from the
 * rows; until then, and for an unknown id, Get returns null.
 */
namespace Tobrellan.Game.ConfigureTable;

public sealed class UnOpenFuncInfoTable : ConfigTable<UnOpenFuncInfo>
{
    public List<UnOpenFuncInfo> UnOpenFuncInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, UnOpenFuncInfo> unOpenFuncInfos = [];

    public override void MakeDirectory() => Index(unOpenFuncInfos, Rows, button => button.id, Repeats.Fail);

    public UnOpenFuncInfo? Get(int id) => unOpenFuncInfos.GetValueOrDefault(id);
}
