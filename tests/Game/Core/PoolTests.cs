/*
 * Checks two ways of reusing scene objects: the simple pool of PoolTools, which hands out the
 * newest returned object first, and named spawn pools with limits. The second test lets frames
 * pass, because its pool thins out its spare objects over time.
 */
using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class PoolTests : GameTest
{
    [Test]
    public void NobodyGetsWhatAnotherOneHas()
    {
        var coin = new SceneObject("coin");
        var (a, b) = (PoolTools.GetObj(coin), PoolTools.GetObj(coin));
        PoolTools.RecycleObj(a);
        PoolTools.RecycleObj(b);
        // A second return of b must not count, or the next two callers would both get b.
        PoolTools.RecycleObj(b);
        Assert.That(PoolTools.GetObj(coin), Is.SameAs(b), "the newest comes first");
        Assert.That(PoolTools.GetObj(coin), Is.SameAs(a));
        PoolTools.RecycleObj(a);
        // Destroyed while it lies in the pool, a must be passed over and a new object made.
        a.Destroy();
        Assert.That(PoolTools.GetObj(coin) is { Shown: true, Name: "coin" } made && made != a && made != b);
    }

    [Test]
    public void SpawnPoolsKeepTheirLimits()
    {
        var steam = new SceneObject("steam");
        PoolManager.Instance.CreatePool("kitchen");
        var pool = PoolManager.Instance.GetSpawnPool("kitchen")!;
        var limits = new PrefabPool(steam, 10, 2, 2, 0, 1, 2, 3);
        pool.AddPrefab(limits);

        var first = pool.Spawn("steam", new Vector3(5, 0, 0), Quaternion.Identity);
        Assert.That(pool.Spawn("steam"), Is.Not.Null);
        // With two objects out, the pool refuses a third and gives null.
        Assert.That(pool.Spawn("steam"), Is.Null);
        int[] left = [8, 5, 4, 2];
        Frames(1);
        foreach (var count in left)
        {
            Assert.That(limits.Despawned, Has.Count.EqualTo(count));
            Frames(60);
        }
        Assert.That(first!.Shown, Is.False, "it went back by itself");
    }
}
