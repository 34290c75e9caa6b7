/*
 * Shows the help page, whose lines grow in one after another above a list of possible prizes. Open
 * builds the list the first time and starts the animation; CompleteAnimation is both its regular
 * end and the way to skip it. The field sequence is set only while the page grows, and IsBusy
 * reads just that.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Where coins come from, what they do, and all that the cards may hide.</summary>
public sealed class ActivityFlipCardHelp : Component
{
    const float GrowSeconds = 0.25f;

    // From the template
    public List<Fader> Steps = [];   // in their order, the line that asks to go on last
    public SceneObject cellObj = null!, contentObj = null!;
    public ScrollBox scrollRect = null!;

    Line? sequence;
    bool isInitCell;

    /// <summary>It still grows.</summary>
    public bool IsBusy => sequence is not null;

    public void Open()
    {
        Object.Shown = true;
        RewardCellInit();
        PlayAnimation();
    }

    void RewardCellInit()
    {
        // The cells stay when the page closes, so a second pass would show each prize twice.
        if (isInitCell)
            return;
        isInitCell = true;
        // An item on several cards counts once, with the sortId of its first entry. A sortId of 0
        // sorts as 100, so it comes after 1 to 99.
        var items = CDManager.Data<ActivityFlipCardInfoTable>().ActivityFlipCardInfo.SelectMany(static card => card.rewards).Where(static item => item.itemId != 0)
            .DistinctBy(static item => item.itemId).OrderBy(static item => item.sortId == 0 ? 100 : item.sortId);
        foreach (var item in items)
        {
            var cell = cellObj.Copy(contentObj);
            cell.Name = $"{item.itemId}";
            cell.Child("Prop")!.Get<Image>()!.Sprite = PropIcon.InUse(item.itemId, PropIcon.GoldCity);
            cell.Shown = true;
        }
    }

    void PlayAnimation()
    {
        StopAnimation();
        // No scrolling while lines grow; CompleteAnimation turns it on again.
        scrollRect.Enabled = false;
        sequence = Tweens.Line(Object);
        foreach (var step in Steps)
        {
            step.Alpha = 0;
            step.Object.LocalScale = Vector3.Zero;
            // Fade and growth of one line run together, and the next line waits for them: four
            // lines take one second.
            sequence.Then(step.FadeTo(1, GrowSeconds)).With(step.Object.ScaleTo(1, GrowSeconds).Ease(Ease.OutBack));
        }
        sequence.OnDone(CompleteAnimation);
    }

    public void StopAnimation()
    {
        sequence?.Kill();
        sequence = null;
    }

    public void CompleteAnimation()
    {
        StopAnimation();
        foreach (var step in Steps)
        {
            // Set outright, since a skipped animation leaves lines half grown or invisible.
            step.Alpha = 1;
            step.Object.LocalScale = Vector3.One;
        }
        scrollRect.Enabled = true;
    }

    public void Close()
    {
        StopAnimation();
        Object.Shown = false;
    }
}
