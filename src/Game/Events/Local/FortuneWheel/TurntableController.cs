/*
 * Runs one wheel through idle, spin and result, and back to idle. RunTurntable draws the prize by
 * weight and lets the wheel stop on it, so holdIndex is settled before the turn begins. The prize
 * can be taken only after the result has been shown and the wheel is idle again. Changes of state
 * go through ChangeTurntableState, which also sets lamps, sound and timer.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ETurntableState;

namespace Tobrellan.Game;

/// <summary>One of a pack's wheels. It holds the prize that it was turned to, until the pack is bought or it turns again.</summary>
public sealed class TurntableController : Component
{
    const int Nothing = -1;
    const double ResultSeconds = 3;
    const float HeldLight = 0.85f;

    // From the template
    public PrizeWheel Wheel = null!;
    public float SpinTime = 3;
    public int SpinNumer = 3;

    public List<FortuneWheelReward> RewardPool = [];
    public int holdIndex = Nothing;
    public ETurntableState mState;

    public void SetRewardPool(List<FortuneWheelReward>? rewards)
    {
        if (rewards is null)
            return;
        RewardPool = rewards;
        // The wheel gets its goods in the order of the pool, so holdIndex means the same entry in
        // both.
        Wheel.Fill(rewards.ConvertAll(static reward => new Goods(reward.id, reward.number)));
        ChangeTurntableState(ETS_Idle);
    }

    public void RunTurntable()
    {
        // Only an idle wheel turns. If it holds a prize already, the new draw replaces it.
        if (mState is ETS_Spin or ETS_Result)
            return;
        holdIndex = RandomRewardByWeight();
        ChangeTurntableState(ETS_Spin);
        Wheel.SpinTo(holdIndex, () => ChangeTurntableState(ETS_Result), SpinNumer, SpinTime, Ease.InOutQuad);
    }

    public int GetTotalWeight() => RewardPool.Sum(static reward => reward.Probability);

    public int RandomRewardByWeight() => PrizeDraw.Draw(RewardPool, static reward => reward.Probability, zeroMayWin: false);

    /// <summary>A wheel that still turns only tells its prize to those who are <paramref name="special"/>.</summary>
    public FortuneWheelReward? GetReward(bool special) => mState != ETS_Spin || special ? RewardPool.ElementAtOrDefault(holdIndex) : null;

    /// <summary>
    /// holdIndex alone is not enough, as it is set when the turn starts; the idle check keeps the
    /// prize back until the result has been shown.
    /// </summary>
    public bool CanGetReward() => holdIndex != Nothing && TurntableIsIdle();
    public bool TurntableIsIdle() => mState == ETS_Idle;
    public bool TurntableIsSpin() => mState == ETS_Spin;

    public void ResetTurnable()
    {
        holdIndex = Nothing;
        // A glow that is still animating would light the field again after it is cleared.
        Tweens.Kill(Wheel.Selected);
        Wheel.Selected.Fill = 0;
    }

    public void ChangeTurntableState(ETurntableState next)
    {
        // Drops the pending return to idle, so a timer of an earlier state cannot end a later one.
        CancelAll();
        mState = next;
        switch (next)
        {
            case ETS_Idle:
                Wheel.Lamps.Play(LampPlay.Neighbours, beat: 0.8);
                break;
            case ETS_Spin:
                VoiceManager.PlayFortuneWheelSpinSount(true);
                Wheel.Lamps.Play(LampPlay.Chase, beat: 0.1);
                break;
            case ETS_Result:
                Wheel.ShowWon(holdIndex, () => Wheel.Selected.Alpha = HeldLight);
                After(ResultSeconds, () => ChangeTurntableState(ETS_Idle));
                break;
        }
    }
}
