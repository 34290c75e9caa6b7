namespace Tobrellan.Game.GuildSystem;

static class GuildRows
{
    const double Seconds = 0.22, Apart = 0.035;

    /// <summary>Fills a list. At its first showing, when it has no place to go back to, the rows unfold one after another.</summary>
    public static void Unfold(this ScrollList list, SceneObject template, int count, OnItemRender render, float position = -1)
    {
        list.InitScrollList(template, count, render, position);
        if (position != -1)
            return;
        var rows = list.GetScrollRect()!.Content.Object;
        for (var i = 0; i < rows.Count; i++)
        {
            if (!rows[i].Shown)
                continue;
            Tweens.Kill(rows[i]);
            rows[i].LocalScale = new Vector3(1, 0, 1);
            rows[i].ScaleTo(1, Seconds).Ease(Ease.OutBack).Delay(i * Apart);
        }
    }
}
