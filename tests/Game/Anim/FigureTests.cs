/*
 * Checks how pets and other figures choose, play and finish their clips, and that whoever waits
 * for a clip is told. Pet builds an object with a Rig and the controller under test. The tests
 * then let frames pass, or push the Rig forward directly, and count the callbacks. Random choices
 * are seeded first, so a run can be repeated.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Anim;

public class FigureTests : GameTest
{
    /// <summary>
    /// The Rig and its file come before the controller, so T finds them when it is added.
    /// </summary>
    static T Pet<T>(string name = "pet") where T : Component, new()
    {
        var pet = new SceneObject(name);
        pet.Add<Rig>().File = "rigs/pet";
        return pet.Add<T>();
    }

    /// <summary>
    /// Rounds instead of cutting off, because a product just below a whole number would otherwise
    /// lose a frame.
    /// </summary>
    static void Seconds(double seconds) => Frames((int)Math.Round(seconds * 60));

    [Test]
    public void APetNeverStopsAndIsCalmNowAndThen()
    {
        Rand.Seed(3);
        var pet = Pet<PetAnimCtrl>();
        var seen = new Dictionary<string, int>();
        pet.SetStart(() => seen[pet.Get<Rig>()!.Current] = seen.GetValueOrDefault(pet.Get<Rig>()!.Current) + 1);
        Seconds(240);
        Assert.That(seen.Keys, Is.EquivalentTo(pet.AnimNames));
        // 240 s hold few clips, so the share of idle ones may stray by 0.12; the next test makes
        // 10,000 picks and allows 0.02.
        Assert.That(seen["idle"] / (double)seen.Values.Sum(), Is.EqualTo(0.3).Within(0.12));
    }

    [Test]
    public void ThreeInTenOfAPetsClipsAreCalmAndItNeverPlaysTwoChains()
    {
        const int picks = 10_000;
        Rand.Seed(5);
        var pet = Pet<PetAnimCtrl>();
        var rig = pet.Get<Rig>()!;
        var (started, calm) = (0, 0);
        pet.SetStart(() => started++);
        for (var pick = 0; pick < picks; pick++)
        {
            // Asks for the normal animation again while one is running. If the old chain lived on,
            // the end of a clip would start two. The counter is cleared afterwards, so a start
            // made by this call itself does not count.
            if (pick % 100 == 0)
                pet.ShowNormalAni();
            started = 0;
            // Goes just past the end of the current clip, so one pass is one pick and no frames
            // are needed.
            rig.Advance(rig.Length(rig.Current) + 0.001f);
            Assert.That(started, Is.EqualTo(1));
            calm += rig.Current == "idle" ? 1 : 0;
        }
        Assert.That(calm / (double)picks, Is.EqualTo(0.3).Within(0.02));
    }

    [Test]
    public void OnlyTheLastClipTellsThatItsTimeIsOver()
    {
        var pet = Pet<SpineAnimCtrl>();
        var told = "";
        pet.PlaySpineAnim("hop", false, false, () => told += "hop ");
        Seconds(0.5);
        // Replaces "hop" before it has ended, which drops its callback for good; the callback of
        // "love" comes once in the 5 s.
        pet.PlaySpineAnim("love", true, false, () => told += "love ");
        Seconds(5);
        Assert.That(told, Is.EqualTo("love "));
        Assert.That(pet.Get<Rig>()!.Current, Is.EqualTo("love"));
    }

    [Test]
    public void NobodyWaitsForAClipThatIsNotThere()
    {
        var told = new List<string>();
        var pet = Pet<SpineAnimCtrl>();
        // A missing clip must still call back, or the code waiting for it would hang. This goes
        // for a name, an index and, in the last case, an object without a Rig. The order of the
        // calls is left open.
        pet.PlaySpineAnim("fly", false, false, () => told.Add("figure"));
        pet.SetCompleteOnce(() => told.Add("once"));
        Pet<DBAnimLoadHandle>().SetDBAnimation("fly", false, () => told.Add("loader"), 0.2f);
        Pet<DragonBonesAnimHandle>().SwitchAnimation(4, () => told.Add("list"), 0);
        new SceneObject("nothing").Add<DBAnimLoadHandle>().SetDBAnimation("fly", true, () => told.Add("empty"));
        Frames(3);
        Assert.That(told, Is.EquivalentTo(new[] { "figure", "once", "loader", "list", "empty" }));
    }

    [Test]
    public void FiguresTakeTurns()
    {
        var (first, second) = (Pet<SpineAnimCtrl>("first"), Pet<SpineAnimCtrl>("second"));
        var play = new SceneObject("play").Add<MulitiSpAni>();
        play.SpAniList = [new SPAniItem { spineAnimCtrl = first, AniIndexList = [0, 99, 0] }, new SPAniItem { spineAnimCtrl = second, duration = 0.5f, AniIndexList = [3] }];
        var told = new List<int>();
        play.SetAniChangeCB(told.Add);
        play.PlayAniList();
        Seconds(1.7);
        // The checks fall at 1.7, 2.6 and 4 s. The callback gets the index of the figure whose
        // turn is over: 0 when the second takes its place, 1 at the end of the list.
        Assert.That((first.Object.Shown, second.Object.Shown, told.Count), Is.EqualTo((true, false, 0)));
        Seconds(0.9);
        Assert.That((first.Object.Shown, second.Object.Shown, told.Count), Is.EqualTo((false, true, 1)));
        Seconds(1.4);
        Assert.That(told, Is.EqualTo(new[] { 0, 1 }));
    }
}
