using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game.GuildSystem;

/// <summary>The letters of one kind, as the page shows them. Pulled past an edge, the list asks for newer or older ones.</summary>
sealed class GuildLetterList<TLine, T>(GuildMessageServer<TLine, T> line, ScrollList rows, SceneObject loading) where T : class, IGuildMessage
{
    /// <summary>Rows that are no letters.</summary>
    public const int Empty = -1, Fetching = -2;

    enum Pull
    {
        None,
        Asked,      // and still pulled out
        Waiting,    // behind a row that turns
    }

    readonly List<T> shown = [];
    Pull above, below;
    float pageIndex = -1;

    public required Func<List<T>> Held { get; init; }
    public required Func<int, T> Placeholder { get; init; }
    public required Action<int, bool, DataLoadingParameter[]> Fetch { get; init; }
    public required Action<SceneObject, T> Draw { get; init; }
    public required SceneObject Row { get; init; }
    public required GuildPullSign Sign { get; init; }
    public required Action Refresh { get; init; }
    public required SceneObject Nothing { get; init; }

    static string Key => $"GuildMessagePage_{typeof(T).Name}";

    public void Setup() => pageIndex = -1;

    public void Show(bool isOn)
    {
        rows.Object.Shown = isOn;
        GuildManager.Instance.PanelGeneralAnimation_Load(loading, false);
        if (!isOn)
            return;
        Nothing.Shown = false;
        rows.SetValueChangeCallback(Follow);
        ((ScrollEvent)rows.GetScrollRect()!).actOnEndDrag = LetGo;
        rows.StopMovement();
        rows.ResetChildren();
        line.ShowOn(loading, Key, Fill);
        // More could not be fetched; what is there can still be answered.
        if (line.Status == DataLoadingStatus.Failure && Held().Count > 0)
            Fill();
    }

    void Fill()
    {
        shown.Clear();
        shown.AddRange(Held());
        Sign.Setup(shown.Count);
        if (!rows.IsActive)
            return;
        Nothing.Shown = shown.Count == 0;
        if (shown.Count == 0)
            shown.Add(Placeholder(Empty));
        Build();
    }

    void Build() => rows.Unfold(Row, shown.Count, (index, row) => Draw(row, shown[index]), pageIndex);

    // While more is on its way, a row that turns takes the place of what will come.
    void Follow(float position)
    {
        pageIndex = position;
        if (above == Pull.None && below == Pull.None)
            Sign.Follow(position);
        if (above == Pull.Asked && position > Sign.Min)
        {
            above = Pull.Waiting;
            ShowWaiting(0);
        }
        if (below == Pull.Asked && position < Sign.Max)
        {
            below = Pull.Waiting;
            ShowWaiting(shown.Count);
        }
    }

    void ShowWaiting(int place)
    {
        Sign.Hide();
        shown.Insert(place, Placeholder(Fetching));
        Build();
        rows.StopMovement();
    }

    void LetGo()
    {
        if (Sign.IsPulledAbove && above == Pull.None && !Common.OpenCommNetErrorDialog())
        {
            above = Pull.Asked;
            Ask(line.MessageMax, isPast: false, () => above = Pull.None);
        }
        else if (Sign.IsPulledBelow && below == Pull.None && !Common.OpenCommNetErrorDialog())
        {
            below = Pull.Asked;
            Ask(line.MessageMin, isPast: true, () => below = Pull.None);
        }
    }

    // Whatever becomes of it, the edge can be pulled again.
    void Ask(int letter, bool isPast, Action end)
    {
        Fetch(letter, isPast,
        [
            new() { Type = DataLoadingParameterType.Success, Key = $"{Key}_{isPast}", Callback = End },
            new() { Type = DataLoadingParameterType.Failure, Key = $"{Key}_{isPast}", Callback = End },
        ]);

        void End()
        {
            end();
            if (rows != null && rows.IsActive)
                Refresh();
        }
    }
}
