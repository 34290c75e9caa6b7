/*
 * Runs the hub's standing buttons from rows that Enter files under the button's name. Check asks a
 * row whether it runs, then hides the button or shows it with icon, countdown and new points. Tap
 * asks again and opens the feature or says farewell. Enter must come first, since Check and Tap
 * throw for a name without a row.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

// The buttons that stand in the panel, each by its row of HubEntries.
public partial class ActivityPanelNew
{
    const float BubbleGap = 110;
    const double BubbleStay = 2;

    public Dictionary<string, HubEntry> Entries { get; } = [];

    public SceneObject ButtonOf(string name) => LeftContent.Child(name) ?? RightContent.Child(name) ?? throw new ArgumentException($"The hub has no button {name}");

    /// <summary>Asks one feature again. Its button, if that shows now.</summary>
    public SceneObject? Check(string name)
    {
        var (entry, button) = (Entries[name], ButtonOf(name));
        if (!entry.Runs())
        {
            Hide(name);
            return null;
        }
        var seconds = entry.SecondsLeft?.Invoke();
        // Null means that the row has no countdown, and null < 1 is false, so such a button stays.
        // Half a second left hides it, unless the row outlasts its end.
        if (seconds < 1 && !entry.Outlasts)
        {
            Hide(name);
            return null;
        }
        Show(entry, button);
        CountDown(button, seconds);
        button.Get<IHubFace>()?.RefreshUI();
        ShowScore(button, entry.TakeScore?.Invoke() ?? 0);
        return button;
    }

    /// <summary>Tells what the last levels have brought: on the button, if its icon can, else in a bubble beside it.</summary>
    public void ShowScore(SceneObject button, int points)
    {
        if (points > 0)
            After(0.6, () => PopScore(button, points));
    }

    void Enter(HubEntry entry)
    {
        // To be called once for each button: a second call would replace the row but add another
        // click.
        Entries[entry.Button] = entry;
        ButtonOf(entry.Button).Get<Button>()!.Click.Add(() => Tap(entry.Button));
    }

    static void Show(HubEntry entry, SceneObject button)
    {
        // Moved only when it changes from hidden to shown, so later checks do not reshuffle the
        // bar.
        if (!button.Shown && entry.ComesFirst)
            button.ToBack();
        button.Shown = true;
        button.Get<HubButton>()!.Wear(entry.Icon);
    }

    void Hide(string name)
    {
        RemoveRemainBtnDic(name);
        ButtonOf(name).Shown = false;
    }

    void HideIfLiving(string name) => this.Live()?.Hide(name);

    void CountDown(SceneObject button, double? seconds)
    {
        if (seconds is null)
            return;
        var text = button.Get<HubButton>()!.Time;
        // Only rows that outlast their end get here with less than a second, for Check hides the
        // others.
        var isOver = seconds < 1;
        if (button.Child("RemainTxt2") is { } lastWords)
            (lastWords.Shown, text.Object.Shown) = (isOver, !isOver);
        if (isOver)
        {
            RemoveRemainBtnDic(button.Name);
            text.Text = EntryCountdowns.TimeIsUp;
        }
        else
        {
            // The countdown carries Check, which then decides between hiding the button and its
            // last words.
            AddRemainBtnDic(new IconBtnInfo(button, text, (int)seconds, () => Check(button.Name)));
        }
    }

    void Tap(string name)
    {
        var entry = Entries[name];
        VoiceManager.PlayTouch(true);
        // Asked again, because the feature may have ended since the last Check.
        if (entry.Runs())
        {
            entry.Enter();
            return;
        }
        Hide(name);
        // The pattern does not match null, so a row without a farewell just loses its button.
        if (entry.Farewell is var (title, words))
            Common.OpenNormalPopUpDialog(title, words, null, null);
        if (name == HubEntries.BattlePass)
            CutEnergyOfEndedSeason();
    }

    void PopScore(SceneObject button, int points)
    {
        var bar = BarOf(button);
        // The button may have been hidden during the delay in ShowScore.
        if (!button.ShownInTree)
            return;
        if (!bar.IsInView(button))
            bar.ScrollTo(button);
        if (button.GetBelow<GetScoreAnimation>() is { } own)
        {
            own.PlayGetScoreAnim(points);
            return;
        }
        var bubble = ScoreBubble.Copy(bar.Object);
        // The bubble opens towards the middle: 110 to the right of the left bar with its left edge
        // there, or 110 to the left of the right bar with its right edge there.
        var side = bar == LeftPanel ? 1 : -1;
        bubble.Child("Text")!.Get<Label>()!.Text = $"+{points}";
        // Keyed buttons can be without a row here, and then lend their own emblem.
        bubble.Child("Emblem")!.Get<Image>()!.Sprite = Entries.GetValueOrDefault(button.Name)?.ScorePicture?.Invoke() ?? button.Get<HubButton>()!.Emblem.Sprite;
        bubble.Box!.Pivot = new Vector2(side > 0 ? 0 : 1, 0.5f);
        bubble.LocalPosition = new Vector3(side * BubbleGap, bar.Object.FromWorldPoint(button.Position).Y, 0);
        bubble.LocalScale = Vector3.Zero;
        bubble.Shown = true;
        // Grows for 0.3 seconds, stays for 2, shrinks for 0.2, and then the copy is destroyed.
        Tweens.Line(bubble).Then(bubble.ScaleTo(1, 0.3).Ease(Ease.OutBack)).Wait(BubbleStay).Then(bubble.ScaleTo(0, 0.2).Ease(Ease.InBack)).OnDone(bubble.Destroy);
    }

    HubBar BarOf(SceneObject button) => button.Parent == LeftContent ? LeftPanel : RightPanel;

    void ScrollTo(string name)
    {
        if (ButtonOf(name) is { Shown: true } button)
            BarOf(button).ScrollTo(button);
    }
}
