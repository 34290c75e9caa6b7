namespace Tobrellan.Game.GuildSystem;

/// <summary>Keeps a copy of the player's own row at the edge of a list behind which the row itself has gone.</summary>
public class GuildPinnedRow : Component
{
    // From the template
    public ScrollList List = null!;
    public SceneObject Model_Script = null!, Hang_Item = null!, Hang_Above = null!, Hang_Below = null!;
    public float Slack = 0.05f;   // of a row

    int hangIndex = -1;

    public GuildHangItemStatus HangStatus { get; private set; }

    // Rows that are seen from their first to their last line
    float RowsInSight => List.ViewPort.Y / (Model_Script.Box!.Height + List.rowSpace);

    public void Clear() => Pin(-1);

    /// <summary>The place of the player's own row; -1 when it is not in the list.</summary>
    public void Pin(int index)
    {
        hangIndex = index;
        Follow(List.GetCurAnchoredPositionIndex());
    }

    /// <summary>The list has moved so many rows from its top.</summary>
    public void Follow(float position) => Show(
        hangIndex == -1 ? GuildHangItemStatus.Middle
        : position > hangIndex + Slack ? GuildHangItemStatus.Above
        : position < hangIndex - (RowsInSight - 1) - Slack ? GuildHangItemStatus.Below
        : GuildHangItemStatus.Middle);

    void Show(GuildHangItemStatus status)
    {
        if (status == HangStatus)
            return;
        HangStatus = status;
        Hang_Item.Shown = status != GuildHangItemStatus.Middle;
        if (!Hang_Item.Shown)
            return;
        Hang_Item.SetParent(status == GuildHangItemStatus.Above ? Hang_Above : Hang_Below);
        Hang_Item.Box!.Offset = Vector2.Zero;
    }
}
