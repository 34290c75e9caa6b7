/*
 * Shows the rush's board and lets newly won hearts count up on the player's own row. Fill draws
 * that row without the hearts not yet shown, and TakeGain later hands them over. The play button
 * is there only while the run lasts.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The board of rainbow rush.</summary>
public sealed class RainbowRushDialog : ContestBoardPanel
{
    // From the template
    public Button PlayButton = null!;

    static RainbowRushActivity Rush => RainbowRushActivity.Instance;

    protected override IRankedContest Contest => Rush;
    protected override ActivityEventType Kind => ActivityEventType.rainbowrush;
    protected override int? Lesson => 2864;

    public override void Init()
    {
        base.Init();
        PlayButton.Click.Add(OnPlayButtonClick);
        Time.Over.Add(() => PlayButton.Object.Shown = false);
    }

    protected override void Fill()
    {
        base.Fill();
        PlayButton.Object.Shown = Rush.GetEndtimeRemainTime() > 0;
        // If the row holds 760 and 500 hearts are new, it starts at 260. The floor of 0 covers a
        // row that doesn't include the new hearts yet.
        Board.Own?.ShowScore(Math.Max(0, Board.Own.Score - Rush.DialogItemShowLocalAddScore));
    }

    protected override int TakeGain()
    {
        // Emptied as it is read, so the next opening doesn't count the same hearts again.
        var gain = Rush.DialogItemShowLocalAddScore;
        Rush.DialogItemShowLocalAddScore = 0;
        return gain;
    }

    protected override void Clear()
    {
        base.Clear();
        Rush.RefreshCityMapActIconBtn();
    }

    /// <summary>On to the newest level, of the event map if the player is there.</summary>
    public void OnPlayButtonClick()
    {
        Close();
        // The event map has its own way to the next level; on the ordinary map, a live scene with
        // its first restaurant unlocked is needed.
        if (Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld))
            NextLevel.ShowOnStreet(isAutoOpen: false);
        else if (MainSceneManager.Instance.Live()?.CheckFirstRestauantUnlocked() == true)
            NextLevel.Show();
    }
}
