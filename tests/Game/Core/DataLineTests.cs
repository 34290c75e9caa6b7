/*
 * Follows one loading line from the request for a fetch to the callbacks of those who wait for it.
 * OnLoading queues callbacks and answers whether the caller has to fetch; OnSuccess then tells the
 * waiting ones, each test collecting their names in the shared list.
 */
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class DataLineTests : GameTest
{
    sealed class Line : DataLoadingAttribute<Line>;

    readonly List<string> told = [];

    DataLoadingParameter Wait(string name, bool forSuccess = true, string? key = null) => new()
    {
        Type = forSuccess ? DataLoadingParameterType.Success : DataLoadingParameterType.Failure,
        Key = key ?? name,
        Callback = () => told.Add(name),
    };

    [Test]
    public void AllWhoWaitAreToldOnceAndInOrder()
    {
        told.Clear();
        var line = new Line();
        Assert.That(line.OnLoading(false, [Wait("first"), Wait("failed", forSuccess: false)]), Is.True);
        // While a fetch runs, a further request only joins the queue and gets false, unless forced
        // with true; "again" reuses the key "first" and is never told.
        Assert.That((line.OnLoading(false, [Wait("second"), Wait("again", key: "first")]), line.OnLoading(true, [Wait("third", key: "")])), Is.EqualTo((false, true)));
        line.OnSuccess();
        line.OnSuccess();
        Assert.That((string.Join(' ', told), line.Status), Is.EqualTo(("first second third", DataLoadingStatus.Success)));
        line.OnLoading(false, [Wait("nobody")]);
        line.OnNone();
        line.OnSuccess();
        Assert.That(told.Count, Is.EqualTo(3));
    }

    [Test]
    public void WhoeverWaitsMayAskForTheNextFetch()
    {
        told.Clear();
        var line = new Line();
        line.OnLoading(false, null);
        // This callback queues "next" during OnSuccess, so it must wait for the second success.
        line.SetSuccessAction(() => line.OnLoading(false, [Wait("next")]), "again");
        line.SetSuccessAction(() => told.Add("now"), "other");
        line.OnSuccess();
        Assert.That((string.Join(' ', told), line.Status), Is.EqualTo(("now", DataLoadingStatus.Loading)));
        line.OnSuccess();
        Assert.That(string.Join(' ', told), Is.EqualTo("now next"));
    }
}
