/*
 * Lists the cities that can be selected, one CityItemChange row each, and reports its opening to
 * the tutorial. Each row does its own exchange.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Turns the gold of the cities into yacht coins.</summary>
public class ExchangeCurrencyDialog : TopPanel
{
    const int LessonPanel = 13;

    public ScrollList Content = null!;
    public SceneObject Row = null!;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;
    protected override bool ClosesOnBackdrop => true;

    public override void Open()
    {
        base.Open();
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, LessonPanel);
    }

    protected override void Fill() => SetMessage();

    /// <summary>
    /// The list hands every row its index from 0, which the row turns into a city number.
    /// </summary>
    public void SetMessage() => Content.InitScrollList(Row, PlayerRuntimeData.CanSelectWorld(), (index, row) => row.Get<CityItemChange>()!.Show(index), -1);
}
