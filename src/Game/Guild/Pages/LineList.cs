namespace Tobrellan.Game.GuildSystem;

/// <summary>
/// A list that a data line feeds: it waits while the line loads, shows the rows when they have come, and says so when they have not.
/// Set it up once, and refresh it whenever the page is shown or the data may have changed.
/// </summary>
public sealed class LineList : Component
{
    const int Failed = 300107;

    IDataLine? line;
    Action? build, clear;

    public RowList? Rows;
    public SceneObject? Waiting;   // turns while the line loads

    /// <summary>Names the list among all that wait for the same line, so it has to be its own.</summary>
    public string Key = "";

    /// <param name="build">Fills the rows from the line's data.</param>
    /// <param name="clear">Whatever stands beside the rows while there are none, such as a pinned one.</param>
    public void Feed(IDataLine line, Action build, Action? clear = null) => (this.line, this.build, this.clear) = (line, build, clear);

    public void Refresh()
    {
        if (line is null)
            return;
        clear?.Invoke();
        Rows.Live()?.SetCount(0);
        GuildManager.Instance.PanelGeneralAnimation_Load(Waiting, line.Status == DataLoadingStatus.Loading);
        if (line.Status == DataLoadingStatus.Success)
        {
            build!();
        }
        else if (line.Status == DataLoadingStatus.Failure)
        {
            MessageManager.Instance.DispatchMessage(CommonDefine.Common.GuildMainPanel, "Tips", 1, LanguageManager.Instance.GetText(Failed));
        }
        else if (line.Status == DataLoadingStatus.Loading)
        {
            // Pages die with their scene, the line does not: another page of the same kind must not find its key taken.
            var key = $"{Key}_{GetHashCode()}";
            line.SetSuccessAction(RefreshIfSeen, key);
            line.SetFailureAction(RefreshIfSeen, key);
        }
    }

    void RefreshIfSeen()
    {
        if (this.Live() is { IsActive: true })
            Refresh();
    }
}
