namespace Tobrellan.Game;

/// <summary>The steins of one beer tap: they queue, and the first in the line stands under the tap.</summary>
public class BeerCupController : Component
{
    const float singleMoveTime = 0.2f;   // seconds

    public DmProductContainer[] cupArray = [];
    public bool isWorking;   // a beer is being drawn

    readonly List<DmProductContainer> cupQueue = [];
    readonly List<Vector3> posList = [];

    /// <param name="cups">Those that the player has, from the tap on.</param>
    public void SetUp(IEnumerable<SceneObject> cups)
    {
        cupArray = [.. cups.Select(cup => cup.Get<DmProductContainer>()!)];
        cupQueue.AddRange(cupArray);
        posList.AddRange(cupArray.Select(cup => cup.Object.LocalPosition));
    }

    public DmProductContainer? GetEmptyCupIndex(out bool needNotChangePos)
    {
        var cup = cupQueue.Find(cup => !cup.Working && cup.IsEmpty());
        needNotChangePos = cupQueue.Count == 0 || cup == cupQueue[0];
        return cup;
    }

    public DmProductContainer? getFullContainer() => cupQueue.Find(cup => !cup.Working && !cup.IsEmpty());

    /// <summary>The first cup goes to the end of the line and the others move up, unless it is empty itself.</summary>
    public bool changeCupPos()
    {
        if (cupQueue.Count < 2 || cupQueue[0].IsEmpty())
            return false;
        var first = cupQueue[0];
        cupQueue.RemoveAt(0);
        cupQueue.Add(first);
        for (var place = 0; place < cupQueue.Count; place++)
        {
            Tweens.Kill(cupQueue[place].Object);
            cupQueue[place].Object.MoveLocalTo(posList[place], singleMoveTime);
        }
        return true;
    }
}
