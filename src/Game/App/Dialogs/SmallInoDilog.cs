/*
 * Fills a small dialog with one text and, for certain levels, a booster's icon. The opening
 * parameters decide the text: words under "des" are shown with the booster's name in their blank,
 * otherwise RefreInfo builds the standard text from Level.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Tells at which level something opens, or of the booster that a level brings.</summary>
public class SmallInoDilog : TopPanel
{
    const int OpensAtText = 200236;

    static readonly Dictionary<int, int> propOfLevel = new() { [22] = 100103, [54] = 100104, [70] = 100105 };

    public Label DescriptionTxt = null!;
    public Button EnterBtn = null!;
    public Image Icon = null!;
    public int Level, textid;

    protected override bool ClosesOnBackdrop => true;

    public override void Init()
    {
        base.Init();
        EnterBtn.Click.Add(Close);
    }

    protected override void Fill()
    {
        // An opening without "Level" keeps the value that the field already has.
        Level = mParam?.GetParam("Level") as int? ?? Level;
        // This comes before the text, which needs textid: maxLevel 22 gives booster 100103, its
        // name and the picture prop_100103.png.
        if (mParam?.GetParam("maxLevel") is int level && propOfLevel.TryGetValue(level, out var prop))
        {
            textid = CDManager.Data<BoosterInfoTable>().GetPropNameID(prop);
            Icon.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Common.PropItemIconPath}prop_{prop}.png");
        }
        if (mParam?.GetParam("des") is string words)
            DescriptionTxt.Text = words.Replace("{0}", Words.Of(textid));
        else
            RefreInfo();
    }

    public void RefreInfo() => DescriptionTxt.Text = Words.Of(OpensAtText, Level);
}
