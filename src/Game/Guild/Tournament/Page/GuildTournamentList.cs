namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A row of the page's lists.</summary>
public interface ITournamentRow
{
    /// <summary>Shows what stands at this place of its data.</summary>
    void Show(int place);
}

/// <summary>
/// One of the page's lists: its rows are kept and used again, and a copy of the player's own row stays at the edge behind which
/// that one has gone.
/// </summary>
public sealed class GuildTournamentList : Component
{
    // From the template
    public ScrollBox Scroll = null!;
    public SceneObject HangAbove = null!, HangBelow = null!, LoadImage = null!;
    public Label LoadText = null!;
    public SceneObject? Banner;
    public string RowTemplate = "";

    public readonly List<SceneObject> Rows = [];
    public SceneObject HangItem = null!;
    public HangingStatus HangStatus;

    /// <summary>The player's own row; -1 while nobody knows it.</summary>
    public int SelfIndex = -1;

    int shown;

    public SceneObject Content => Scroll.Content.Object;

    public SceneObject? Own => SelfIndex >= 0 && SelfIndex < shown ? Rows[SelfIndex] : null;

    public void Init()
    {
        HangItem = AssetsManager.LoadInstance(RowTemplate, HangAbove)!;
        HangItem.Shown = false;
        Scroll.Moved.Add(_ =>
        {
            if (Object.ShownInTree && Own is not null)
                PlaceHangItem();
        });
        Reset();
    }

    public void Reset()
    {
        (SelfIndex, shown) = (-1, 0);
        LoadText.Object.Shown = false;
        SetLoading(false);
        if (Banner is not null)
            Banner.Shown = false;
        Hang(HangingStatus.Middle);
        Rows.ForEach(static row => row.Shown = false);
        Scroll.Enabled = true;
    }

    public void SetLoading(bool isOn)
    {
        LoadImage.Shown = isOn;
        if (isOn)
            LoadText.Object.Shown = false;
    }

    public void ShowFailure(int text)
    {
        SetLoading(true);
        LoadText.Text = Words.Of(text);
        LoadText.Object.Shown = true;
    }

    /// <summary>Fills a row for each place; <paramref name="self"/> is the player's own.</summary>
    public void Fill(int count, int self)
    {
        SetLoading(false);
        (SelfIndex, shown) = (self, count);
        while (Rows.Count < count)
            Rows.Add(AssetsManager.LoadInstance(RowTemplate, Content)!);
        foreach (var (place, row) in Rows.Index())
        {
            row.Shown = place < count;
            if (!row.Shown)
                continue;
            (row.Name, row.Index) = ($"{place}", place);
            row.Get<ITournamentRow>()!.Show(place);
        }
        if (self >= 0)
            HangItem.Get<ITournamentRow>()!.Show(self);
        else
            Log.Error($"{Name} has no row for the player");
        Layout.Now(Content);
    }

    // The pinned row

    public void PlaceHangItem()
    {
        if (Own is not { } own)
        {
            Hang(HangingStatus.Middle);
            return;
        }
        var height = own.Position.Y;
        Hang(height > HangAbove.Position.Y ? HangingStatus.Above : height < HangBelow.Position.Y ? HangingStatus.Below : HangingStatus.Middle);
    }

    public void Hang(HangingStatus status)
    {
        HangStatus = status;
        HangItem.Shown = status != HangingStatus.Middle;
        if (!HangItem.Shown)
            return;
        HangItem.SetParent(status == HangingStatus.Above ? HangAbove : HangBelow);
        HangItem.LocalPosition = Vector3.Zero;
    }

    // Scrolling

    /// <summary>Where the list must stand to have a row in its middle. One that fits stays at its top.</summary>
    public float PositionOf(int place)
    {
        Layout.Now(Content);
        var window = Content.Parent!.Box!.Size.Y;
        var spare = Content.Box!.Size.Y - window;
        if (spare <= 0 || place < 0 || place >= Rows.Count)
            return 1;
        return Math.Clamp(1 - ((-Rows[place].LocalPosition.Y - (window / 2)) / spare), 0, 1);
    }

    public void ScrollTo(float position)
    {
        Scroll.StopMoving();
        Scroll.Position = new Vector2(0, position);
    }
}
