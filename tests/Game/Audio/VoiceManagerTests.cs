/*
 * Plays sounds through VoiceManager on a silent engine and looks at what is sounding after a
 * number of frames. Start gives each test a fresh manager and fills its static clip dictionary
 * with half-second clips; tests that depend on a length or a name put their own clip in first. The
 * frame counts matter: at about 60 frames a second such a clip lasts some 30 frames, and the waits
 * are chosen to fall before or after an end or a fade.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Game.Anim;

public class VoiceManagerTests : EngineTest
{
    const int Pan = 1035;
    const int Pour = 1057;
    const int Tap = 1007;
    const int Fanfare = 1079;

    [SetUp]
    public void Start()
    {
        // VoiceManager keeps its state in statics, so what an earlier test left must go before the
        // new manager is made.
        Statics.Reset();
        new SceneObject("Voice").Add<VoiceManager>();
        Frames(1);
        // Names carry the id, so a test can tell from "clip1" which id was asked for.
        for (var id = 1; id < 2000; id++)
            VoiceManager.audioClipDict[id] = new SoundClip($"clip{id}", 0.5);
    }

    static int Sounding => Sounds.Active.Length;

    [Test]
    public void OneIdHasOneSourceAndSourcesComeBack()
    {
        VoiceManager.PlayFryingPanSound(true);
        Frames(15);
        VoiceManager.PlayFryingPanSound(true);
        Assert.That(Sounding, Is.EqualTo(1));
        // 15 and 20 frames are more than one clip lasts, so only a sound that started over at the
        // second call is still heard.
        Frames(20);
        Assert.That(Sounding, Is.EqualTo(1), "it began anew");

        for (var id = 1002; id < 1012; id++)
            VoiceManager.PlaySound(id, IsLoop: false);
        Frames(40);
        // The pan and ten more sounds are over by now. Three sources are kept for reuse, and no id
        // is still registered.
        Assert.That((Sounding, VoiceManager.unusedSoundAudioSourceList.Count, VoiceManager.SoundsDict.Count), Is.EqualTo((0, 3, 0)));
    }

    [Test]
    public void AMachineThatStopsAndPoursInOneFrameIsHeard()
    {
        VoiceManager.PlayPourWater(true);
        Frames(2);
        VoiceManager.PlayPourWater(false);
        // The stop must not take effect after this start, or the machine would fall silent. The 60
        // frames that follow outlast the clip, so it also has to loop.
        VoiceManager.PlayPourWater(true);
        Frames(60);
        Assert.That(Sounding, Is.EqualTo(1));
        VoiceManager.PlaySoundIndep(Pour);
        Frames(40);
        // The loop must still be the one registered for this id, or switching it off would leave
        // it running.
        VoiceManager.PlayPourWater(false);
        Assert.That(Sounding, Is.Zero, "a passing sound of the same kind took the loop's place");
    }

    [Test]
    public void SwitchesSilenceAndBringTheSceneMusicBack()
    {
        VoiceManager.PlayCityBg(true);
        Frames(70);
        Assert.That((VoiceManager.musicAudioSource!.Playing, VoiceManager.musicAudioSource.Clip!.Name), Is.EqualTo((true, "clip1")));
        VoiceManager.ChangeMusicSet(false, true);
        VoiceManager.ChangeSoundSet(false, true);
        VoiceManager.PlayTouch(true);
        // Asked for while music is off, this stays silent. Switching music on again below needs no
        // second request.
        VoiceManager.PlayCityBg(true);
        Frames(40);
        Assert.That(Sounding, Is.Zero);
        VoiceManager.ChangeMusicSet(true, true);
        Frames(40);
        Assert.That(VoiceManager.musicAudioSource.Playing, Is.True);
    }

    [Test]
    public void MusicThatIsSwitchedOffWhileItFadesInStaysOff()
    {
        VoiceManager.ChangeMusicSet(true, true);
        // Ten frames end in the middle of the fade; the 60 after the switch give a fade that was
        // not cancelled time to show itself.
        Frames(10);
        VoiceManager.ChangeMusicSet(false, true);
        Frames(60);
        Assert.That(Sounding, Is.Zero);
    }

    [Test]
    public void TheTapThatLeadsToAnotherSceneIsHeard()
    {
        VoiceManager.audioClipDict[Tap] = new SoundClip("tap", 0.2);
        VoiceManager.PlayFryingPanSound(true);
        VoiceManager.PlayTouch(true);
        VoiceManager.StopAll();
        // No frame passes after StopAll, so the pan has to be gone at once while the tap goes on.
        Assert.That(Sounds.Active.ToArray().Select(sound => sound.Clip.Name), Is.EqualTo(new[] { "tap" }));
    }

    [Test]
    public void MusicComesBackBehindThePanelWhenTheFanfareIsOver()
    {
        VoiceManager.audioClipDict[Fanfare] = new SoundClip("fanfare", 2.5);
        VoiceManager.PlayCityBg(true);
        Frames(70);
        VoiceManager.PlayGameSceneBgGradualoff(1.5f);
        VoiceManager.PlayGameWin(true);
        // After 100 frames the fade of 1.5 seconds (90 frames) is done, but the fanfare of 2.5
        // seconds (150) still plays. After 250 it is over and the music has risen again.
        Frames(100);
        Assert.That(VoiceManager.musicAudioSource!.Volume, Is.EqualTo(0.05f).Within(0.001));
        Frames(150);
        Assert.That(VoiceManager.musicAudioSource.Volume, Is.EqualTo(0.33f).Within(0.001));
    }

    [Test]
    public void CoinsThatLandTogetherShareOneShower()
    {
        VoiceManager.PlayGoldDiamonFlyMoreSound(true);
        Frames(12);
        VoiceManager.PlayGoldDiamonFlyMoreSound(true);
        Frames(1);
        // 13 frames are about 0.2 seconds, so the first shower went on; a restart would stand near
        // 0.02.
        Assert.That(Sounds.Active[0].Position, Is.EqualTo(0.2).Within(0.03));
    }

    [Test]
    public void ALoopThatIsPlayedOnceDiesAway()
    {
        VoiceManager.audioClipDict[Pan] = new SoundClip("sizzle", 2) { Loops = true };
        VoiceManager.PlayFryingPanSound(true);
        Frames(60);
        Assert.That(Sounds.Active[0].Volume, Is.EqualTo(1));
        // Frame 118 of 120: the volume has to be nearly gone before the two seconds end, where a
        // looping clip would otherwise break off.
        Frames(58);
        Assert.That(Sounds.Active[0].Volume, Is.LessThan(0.15));
    }

    /// <summary>
    /// Nine ids are used in turn, so the tenth combo begins again at 1015.
    /// </summary>
    [TestCase(1, 1015)]
    [TestCase(2, 1016)]
    [TestCase(9, 1023)]
    [TestCase(10, 1015)]
    public void CombosRise(int count, int id) => Assert.That(VoiceManager.GetComboAudioIndex(count), Is.EqualTo(id));

    [Test]
    public void EverySecondCoinSounds()
    {
        var heard = 0;
        for (var coin = 0; coin < 4; coin++)
        {
            VoiceManager.PlayGoldDiamonFlyFewSound(true);
            heard += Sounding;
            // Without this a coin that is still sounding would be counted again for the next one.
            VoiceManager.StopAllSound();
            Frames(2);
        }
        Assert.That(heard, Is.EqualTo(2));
    }
}
