namespace Tobrellan.Game.ConfigureTable;

public sealed class FrameInfoTable : ConfigTable<FrameInfo>
{
    public List<FrameInfo> FrameInfo { get => Rows; set => Rows = value; }
}
