/*
 * Plays the gift box ahead of the icons. PlayGiftAnim brings the box to giftEndPos and after 0.6
 * seconds lets a tap run OnClickGiftBox, which throws off the lid and calls OnShowGiftEnd 0.25
 * seconds later to show the rewards. Without a box the sequence goes straight to OnShowGiftEnd.
 * paper has to be chosen before PlaySpineAnim, which builds the picture names from it.
 */
namespace Tobrellan.Game;

// The box jumps in, waits for a tap, and its lid flies off.
public partial class RewardsPanel
{
    static readonly string[] papers = ["tomato", "sea", "leaf", "plum"];

    string paper = papers[0];

    SceneObject? Gift => body.Child("BoxShowPart/GiftAnimRoot");

    void PlayGiftAnim()
    {
        if (Gift is not { } gift)
        {
            OnShowGiftEnd();
            return;
        }
        // No index counts as 0, and larger ones wrap around: 5 leaves 1, which is "sea".
        paper = papers[Math.Abs(mParam?.GetParam("giftIdx") as int? ?? 0) % papers.Length];
        PlaySpineAnim("_bengchu", false, true);
        gift.Shown = true;
        gift.LocalScale = Vector3.Zero;
        // Without a usable start the box sets out from where it already stands.
        if (mParam?.GetParam("targetPos") is Vector3 start && start != CommonDefine.Common.InvalidVector3)
            gift.Position = start;
        gift.MoveLocalTo(giftEndPos, 0.2);
        gift.ScaleTo(1, 0.45).Ease(Ease.OutBack);
        VoiceManager.PlayJumpBoxSound(true);
        After(0.6, () =>
        {
            PlayTitleAnim();
            if (body.Child("BgEffectPS") is { } sparkles)
                sparkles.Shown = true;
            PlaySpineAnim("_daiji", true, true);
            OpenAnimFinishCallback();
            SetNext(OnClickGiftBox);
        });
    }

    /// <summary>The box bursts in ("_bengchu"), waits ("_daiji") or opens ("_dakai").</summary>
    public void PlaySpineAnim(string name, bool isLoop, bool updateAnim)
    {
        if (Gift is not { } gift)
            return;
        var isOpen = name.EndsWith("_dakai", StringComparison.Ordinal);
        Paint(gift.Child("Box"), isOpen ? $"gift-{paper}-open" : $"gift-{paper}");
        Paint(gift.Child("Lid"), $"gift-{paper}-lid");
        if (isOpen && gift.Child("Lid") is { } lid)
        {
            lid.Shown = true;
            lid.MoveLocalTo(new(420, 520, 0), 0.5).Ease(Ease.OutQuad);
            lid.TurnBy(-200, 0.5);
        }
        if (isLoop)
            Tweens.Line(gift).Then(gift.ScaleTo(1.05f, 0.5)).Then(gift.ScaleTo(1, 0.5)).Loops(0);
    }

    static void Paint(SceneObject? thing, string picture)
    {
        if (thing?.Get<Image>() is { } image)
            image.Sprite = Assets.Load<Sprite>("art/ui/" + picture);
    }

    void OnClickGiftBox()
    {
        SetNext(null);
        // Ends the waiting pulse, which would work against the final shrinking.
        if (Gift is { } gift)
            Tweens.Kill(gift);
        PlaySpineAnim("_dakai", false, false);
        After(0.25, OnShowGiftEnd);
    }

    void OnShowGiftEnd()
    {
        // Also makes Close the next tap.
        ShowRewards(0.4f, 0.08f);
        showGiftCallback?.Invoke();
        VoiceManager.PlayGameWin(true);
        Gift?.ScaleTo(0, 0.3).Ease(Ease.InBack).Delay(0.9);
    }
}
