/*
 * Plays the gift's two clips in turn from the first frame, and hides the gift half a second after
 * the second one starts.
 */
namespace Tobrellan.Game;

/// <summary>The gift for a finished city: it pops out, opens and is gone.</summary>
public class CityPassGiftShowAnim : Component
{
    const string PopsOut = "lihe0_bengchu", Opens = "lihe0_dakai";
    const float Hurry = 1.6f;

    public IPlaysClips? giftArmature;
    SceneObject? gift;

    public override void OnFirstFrame()
    {
        gift = Child("AnimPos/GiftDBAnim");
        gift?.Get<DBAnimLoadHandle>()?.InitAnim();
        giftArmature = gift?.Get<IPlaysClips>();
        Play(PopsOut, Hurry);
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "LevelBtnTKFly", true, true);
        // The clip runs faster by Hurry, so its length is divided by it: 3.2 seconds are over
        // after 2. A missing gift or a negative length gives no wait.
        Run(OpenGift(Math.Max(0, giftArmature?.Length(PopsOut) ?? 0) / Hurry));
    }

    public IEnumerator<Wait> OpenGift(float _time)
    {
        yield return Wait.Seconds(_time);
        Play(Opens, 1);
        yield return Wait.Seconds(0.5);
        gift.Live()?.Shown = false;
    }

    void Play(string clip, float speed)
    {
        giftArmature?.Speed = speed;
        giftArmature?.Play(clip, 1);
    }
}
