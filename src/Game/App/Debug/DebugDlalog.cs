/*
 * Builds one row for each debug command, shows the rows in pages of 24 and runs the chosen ones
 * when the tester confirms. Call is the way in and sends scenes of a level to LevelDebugDialog
 * instead. Init makes the rows and wires both buttons, Fill resets them and shows the page that
 * was last open, and onConfirm works through them in row order.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The developer panel: a row for each <see cref="DebugCommandAttribute"/> in the game. Confirming runs those that are filled in.</summary>
public partial class DebugDlalog : TopPanel
{
    const int RowsOnPage = 24;

    // From the template
    public SceneObject Page = null!, Row = null!;
    public Button mChangePageBtn = null!, mConfirmBtn = null!;
    public Label Report = null!;

    readonly List<(DebugCommand Command, DebugRow Row)> rows = [];
    int currentShowPageIndex;

    /// <summary>
    /// Rounds up, so 24 rows make one page and 25 make two.
    /// </summary>
    int maxPageCount => (rows.Count + RowsOnPage - 1) / RowsOnPage;

    /// <summary>What F9 does, if content/settings.json allows it.</summary>
    public static void Call()
    {
        if (Settings.Text("developerPanel") != "on")
            return;
        if (Scenes.Active.Name.StartsWith(Common.GameScenePreName))
            LevelDebugDialog.Call();
        else
            UIManager.OpenPanel("DebugDlg");
    }

    public override void Init()
    {
        base.Init();
        foreach (var command in DebugCommand.All())
            rows.Add((command, DebugRow.Make(Row, Page, command.Name, command.Words, command.TakesText)));
        mChangePageBtn.Click.Add(OnChangePage);
        mConfirmBtn.Click.Add(onConfirm);
    }

    protected override void Fill()
    {
        Clean();
        ShowPage(currentShowPageIndex);
    }

    public void Clean()
    {
        Report.Text = "";
        foreach (var (command, row) in rows)
            (row.Input.Text, row.Tick.IsOn) = ("", command.IsOn);
    }

    public void OnChangePage() => ShowPage((currentShowPageIndex + 1) % maxPageCount);

    public void ShowPage(int index)
    {
        currentShowPageIndex = index;
        // Whole-number division gives the page: rows 0 to 23 are on page 0, rows 24 to 47 on page
        // 1.
        for (var i = 0; i < rows.Count; i++)
            rows[i].Row.Object.Shown = i / RowsOnPage == index;
    }

    /// <summary>What cannot be read stops it there, with the panel open.</summary>
    public void onConfirm()
    {
        // A command that is on is asked even if its tick was taken away, because that is how it is
        // switched off: Run then gets false.
        var asked = rows.FindAll(line => line.Row.IsFilled || line.Command.IsOn);
        // When nothing is found the tuple is the default with a null Command, so the pattern
        // matches only a real hit. The first such command pushes out all others.
        if (asked.Find(line => line.Command.Alone) is { Command: not null } alone)
            asked = [alone];
        foreach (var (command, row) in asked)
        {
            if (!command.Run(row.Input.Text, row.Tick.IsOn))
            {
                // Rows before this one have already run and been reset; the rows after it stay as
                // typed.
                Report.Text = $"{command.Words}: cannot read \"{TextTags.Escape(row.Input.Text)}\"";
                return;
            }
            (row.Input.Text, row.Tick.IsOn) = ("", command.IsOn);
        }
        Close();
    }
}
