/*
 * Carries one balloon from limp to full or burst. AddSlot puts it on, each Inflation runs
 * StartMaking for one stroke, and DestroyBalloon takes it away and zeroes slot and count. These
 * methods do not check the state themselves, so callers ask IsEmpty, IsCanInflation or IsFinish
 * first. Show derives both size and dial from the strokes.
 */
namespace Tobrellan.Game;

/// <summary>Blows up a balloon by strokes. Three fill it, and one more bursts it.</summary>
public sealed class EasterBalloonMachine : Component
{
    const float limp = 0.34f, burstFrom = 0.85f;

    // From the scene
    public SceneSprite balloon = null!;
    public SceneObject burst = null!;
    public int intinflationMaxCount = 3;
    public float inflationMaxTime = 0.333f;
    public float blastMaxTime = 0.6f;

    public Dial? clock;
    public int currentSlotId;   // 0: none
    public int currentInflationCount;
    public bool isWorking;   // a stroke is under way

    public bool IsEmpty() => currentSlotId == 0;
    public bool IsCanInflation() => !IsEmpty() && !isWorking;
    /// <summary>
    /// IsCanInflation is true here as well, so a full balloon can still be pumped.
    /// </summary>
    public bool IsFinish() => IsCanInflation() && currentInflationCount == intinflationMaxCount;
    public int GetSlotId() => currentSlotId;

    public override void OnFirstFrame() => DestroyBalloon(false);

    public void DestroyBalloon(bool isExplode)
    {
        (currentSlotId, currentInflationCount) = (0, 0);
        balloon.Object.Shown = false;
        clock?.End();
        if (!isExplode)
            return;
        burst.Shown = true;
        burst.LocalScale = new(0.4f);
        burst.ScaleTo(1.1f, 0.16).OnDone(() => burst.Shown = false);
    }

    public void AddSlot(int slotId, Sprite? picture)
    {
        // The stroke count is not reset here; it is zero because DestroyBalloon ran before.
        currentSlotId = slotId;
        balloon.Sprite = picture;
        balloon.Object.Shown = true;
        clock?.Start(burning: false);
        Show(0);
    }

    public void Inflation()
    {
        StopAll();
        Run(StartMaking());
    }

    IEnumerator<Wait> StartMaking()
    {
        // Decided before this stroke is counted: with three done, the fourth takes blastMaxTime
        // and ends in the burst.
        var tooMuch = currentInflationCount >= intinflationMaxCount;
        var (length, heard) = (tooMuch ? blastMaxTime : inflationMaxTime, false);
        isWorking = true;
        VoiceManager.PlayBalloonInflationSound(true);
        for (var passed = 0f; passed < length;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
                continue;
            passed += Clock.Delta;
            Show(currentInflationCount + Math.Min(1, passed / length));
            // The bang is heard once, at 0.6 * 0.85 = 0.51 seconds, shortly before the balloon
            // vanishes.
            if (!tooMuch || heard || passed < length * burstFrom)
                continue;
            heard = true;
            VoiceManager.PlayBalloonBlastSound(true);
        }
        isWorking = false;
        if (++currentInflationCount > intinflationMaxCount)
            DestroyBalloon(true);
        else if (currentInflationCount == intinflationMaxCount)
            clock?.Shake();
    }

    // Strokes so far, with a part of the next
    void Show(float strokes)
    {
        // After one of three strokes the width is 0.34 + 0.66 / 3 = 0.56 and the height 0.17 +
        // 0.83 / 3 = 0.45. The bursting stroke goes beyond a share of 1, which is why the dial is
        // capped.
        var share = strokes / intinflationMaxCount;
        balloon.Object.LocalScale = new(limp + ((1 - limp) * share), (limp / 2) + ((1 - (limp / 2)) * share), 1);
        clock?.Turn(Math.Min(1, share));
    }
}
