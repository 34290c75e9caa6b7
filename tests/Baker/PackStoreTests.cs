/*
 * Takes one job through PackStore in the order of a bake: outline if outdated, save, publish,
 * paint if due, save again. The local Bake does this with a new Kitchen and store each time, so
 * only what lies on disk passes from one run to the next.
 */
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Tests.Engine;

namespace Tobrellan.Tests.Baker;

public class PackStoreTests : EngineTest
{
    /// <summary>
    /// The first run leaves a reason to paint again: another key with a fault, a fault alone, or
    /// another label alone.
    /// </summary>
    [TestCase("broken drawing", "Label_City_1", true)]
    [TestCase("whole drawing", "Label_City_1", true)]       // what it is painted from had vanished for a moment
    [TestCase("whole drawing", "Label_City_2", false)]
    public void APackThatNoLongerFitsIsMadeAnewOnce(string madeFrom, string label, bool hasFault)
    {
        using var content = new SmallContent();
        Bake(madeFrom, label, hasFault);
        // A fault while painting must keep the pack from counting as ready, even if its key fits.
        Assert.That(PackIndex.Read(content.Options.Packs).IsReady(content.Options.Packs, BakeStage.Playable, ""), Is.Not.EqualTo(hasFault), "the next start looks after it");
        Assert.That(Bake("whole drawing", "Label_City_1"));
        var pack = PackIndex.Read(content.Options.Packs).Packs.Single();
        Assert.That((pack.IsThere, pack.Key, pack.Labels.Single()), Is.EqualTo((true, "whole drawing", "Label_City_1")));
        // The third run repeats the second exactly, so a sound pack is not painted twice.
        Assert.That(Bake("whole drawing", "Label_City_1"), Is.False, "nothing has changed");

        bool Bake(string key, string label, bool hasFault = false)
        {
            var kitchen = new Kitchen(content.Options);
            var job = new Job { Name = "art/food", Key = key, Labels = [label], Outline = _ => { }, Make = _ => { if (hasFault) kitchen.Report("", 0, ""); } };
            var store = new PackStore(kitchen, [job]);
            if (store.IsOutdated(job))
                store.Outline(job);
            store.Save();       // painting begins beside the outlines
            store.Publish("");
            // Asked before painting, since this answer is what the run returns.
            var isDue = store.IsToPaint(job);
            if (isDue)
                store.Make(job);
            store.Save();
            return isDue;
        }
    }
}
