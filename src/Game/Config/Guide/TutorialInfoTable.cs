namespace Tobrellan.Game.ConfigureTable;

public sealed class TutorialInfoTable : ConfigTable<TutorialInfo>
{
    public List<TutorialInfo> TutorialInfo { get => Rows; set => Rows = value; }
}
