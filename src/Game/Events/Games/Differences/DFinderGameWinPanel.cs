/*
 * Shows the won prizes in timed steps and then hands control back through closeCB. ShowWinPanel
 * locks touches and starts ShowPrize, which brings in one item per prize and then unlocks; a press
 * on the background runs ClosePanel, which sends the prizes flying, and End cleans up and calls
 * back. Nothing is granted here. The touch locks are held by name, and Release lets go of both,
 * whichever was taken.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Shows what was won by finding all differences. The player has it already.</summary>
public sealed class DFinderGameWinPanel : Component
{
    const string Opening = "GameWinOpenAnimEnd", Ending = "StarFlyEnd";
    const int FlightOrder = 162;

    // From the template
    public Image mPanelImg = null!;
    public SceneObject MainTagDBANim = null!, RewardArea = null!, RewardItem = null!, GoOn = null!;
    public List<Particles> BeltsPSList = [];
    public Button BGBtn = null!;
    public HeroineEntrance GirlAnim = null!;

    /// <summary>
    /// Parallel lists: the same index gives the id and the count of one prize. ShowPrize fills
    /// them, Fly reads them and Clear empties them.
    /// </summary>
    readonly List<int> propIds = [], propCounts = [];
    System.Action? _closeCB;

    public void ShowWinPanel(FindDiffInfo game, System.Action closeCB)
    {
        _closeCB = closeCB;
        Lock(Opening, true);
        Object.Shown = true;
        mPanelImg.Tint = new(0.02f, 0, 0.04f, 0);
        mPanelImg.FadeTo(0.87f, 0.5);
        Clear();
        GoOn.Shown = false;
        GirlAnim.Enter();
        VoiceManager.PlayGameWin(true);
        // Old handlers go first, so showing the panel again does not leave ClosePanel registered
        // twice.
        BGBtn.Click.Clear();
        BGBtn.Click.Add(ClosePanel);
        MainTagDBANim.LocalScale = Vector3.Zero;
        Tweens.Steps(MainTagDBANim, null, (1.15f, 0.3f), (0.95f, 0.12f), (1, 0.1f));
        StartBeltsPS();
        Run(ShowPrize(game.FindDiffReward));
    }

    public void StartBeltsPS()
    {
        foreach (var belt in BeltsPSList)
            belt.Play();
    }

    IEnumerator<Wait> ShowPrize(List<FindDiffReward> prize)
    {
        // With three prizes the Opening lock lasts about 0.8 + 3 × 0.3 = 1.7 seconds.
        yield return Wait.Seconds(0.8);
        foreach (var part in prize)
        {
            var item = RewardItem.Copy(RewardArea);
            item.Shown = true;
            item.Child("Text")!.Get<Label>()!.Text = $"{part.ItemCount}";
            item.Child("icon")!.Get<Image>()!.Sprite = PropIcon.ById(part.ItemId, PropIcon.GoldCity);
            item.LocalScale = Vector3.Zero;
            Tweens.Steps(item, () => item.Child("ItemPs")!.Shown = true, (1.3f, 0.2f), (1, 0.1f));
            propIds.Add(part.ItemId);
            propCounts.Add(part.ItemCount);
            yield return Wait.Seconds(0.3);
        }
        OpenAnimEnd();
    }

    public void OpenAnimEnd()
    {
        GoOn.Shown = true;
        Lock(Opening, false);
    }

    public void ClosePanel()
    {
        // Removing the handler keeps a second press from starting the flight and the ending again.
        BGBtn.Click.Clear();
        GoOn.Shown = false;
        VoiceManager.PlayGameWin(false);
        MainTagDBANim.ScaleTo(0, 0.25).Ease(Ease.InBack);
        StarFlyEnd();
    }

    public void StarFlyEnd()
    {
        Lock(Ending, true);
        Fly();
        GirlAnim.Leave();
        Run(End());
    }

    IEnumerator<Wait> End()
    {
        mPanelImg.FadeTo(0, 1);
        yield return Wait.Seconds(2);
        // The locks and the copied items are dropped before the callback, so whatever it starts
        // does not find them still in place.
        Release();
        Clear();
        Object.Shown = false;
        _closeCB?.Invoke();
    }

    /// <summary>Whatever it still held back.</summary>
    public void Release()
    {
        Lock(Opening, false);
        Lock(Ending, false);
    }

    void Fly()
    {
        // The items are only hidden here, as the copies in flight take their place; Clear destroys
        // them when End is done.
        for (var i = 0; i < RewardArea.Count; i++)
            RewardArea[i].Shown = false;
        // The ids and counts are spread into new collections, so the Clear two seconds later does
        // not empty what the flight was given.
        AnimationHelp.ShowTaskRewardsAnim(Object, UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform(), [.. propIds], [.. propCounts],
            new() { isAd = true, startOrder = FlightOrder });
    }

    void Clear()
    {
        propIds.Clear();
        propCounts.Clear();
        // Going from the end keeps the remaining indexes valid while children are removed.
        for (var i = RewardArea.Count - 1; i >= 0; i--)
            RewardArea[i].Destroy();
    }

    static void Lock(string name, bool locked) => TouchEventsManager.SetEventsEnable(TouchEventsType.ShowAnimation, name, !locked, true);
}
