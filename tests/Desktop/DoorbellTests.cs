using Tobrellan.Desktop;

namespace Tobrellan.Tests.Desktop;

public class DoorbellTests
{
    [Test]
    public void ASecondStartIsAnsweredByAGameThatDrawsFrames()
    {
        var folder = Path.Combine(TestContext.CurrentContext.WorkDirectory, TestContext.CurrentContext.Test.ID);
        Assert.That(Doorbell.Ring(folder, TimeSpan.Zero), Is.False, "no game");

        using var bell = new Doorbell(folder);
        for (var again = 0; again < 2; again++)
        {
            var second = Task.Run(() => Doorbell.Ring(folder, Timeout.InfiniteTimeSpan));
            Assert.That(SpinWait.SpinUntil(bell.HasRung, TimeSpan.FromMinutes(1)));
            Assert.That(second.Result);
            Assert.That(bell.HasRung(), Is.False);
        }
    }
}
