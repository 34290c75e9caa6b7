namespace Tobrellan.Game;

/// <summary>The pilaf cauldron: carrots or beef first, then rice, and the lid comes down. It never burns.</summary>
public class PilafStewMachineManager : Component
{
    const int rice = 1, carrots = 2;
    const float signSize = 1.15f;

    // From the scene
    public SceneObject ChangeSideObj = null!;   // asks for rice
    public SceneObject[] contents = [];   // carrots and beef, then the pilaf of each
    public SceneObject? flashPotDbAnim;

    public int ingredientID = -1;

    TimedRun stewing = null!;

    public bool IsEmpty => ingredientID == -1;
    public bool IsNeedChangeSid { get; private set; }   // waits for rice
    public bool IsWorking => stewing.Now == TimedRun.State.Working;
    public bool IsCompleted => !IsEmpty && !IsNeedChangeSid && !IsWorking;

    public void SetUp(TimedRun run, Dial? clock)
    {
        stewing = run;
        (run.Dial, run.Finished, run.Flashed) = (clock, MachineComplete, () => Flashes.Play(flashPotDbAnim));
    }

    public bool CouldAddSlot(int slotId) => slotId == rice ? IsNeedChangeSid : IsEmpty;

    public void AddSlot(int slotId)
    {
        if (slotId == rice)
        {
            StartMakeProduct();
            return;
        }
        (ingredientID, IsNeedChangeSid) = (slotId, true);
        Show(Half);
        AskForRice(true);
    }

    void AskForRice(bool on)
    {
        Tweens.Kill(ChangeSideObj);
        (ChangeSideObj.Shown, ChangeSideObj.LocalScale) = (on, Vector3.One);
        if (on)
            ChangeSideObj.ScaleTo(signSize, 0.25).Loops(backAndForth: true);
    }

    public void StartMakeProduct()
    {
        IsNeedChangeSid = false;
        AskForRice(false);
        Run(stewing.Go());
    }

    public void MachineComplete()
    {
        Show(Half + 2);
        VoiceManager.PlayFoodComplete(true);
    }

    public bool CouldTakeSlot() => IsCompleted;

    /// <summary>What lies in it, the first food of the dish first.</summary>
    public List<int> TakeProduct() => IsCompleted ? [ingredientID, rice] : [];

    public void DestoryCurrentProduct()
    {
        ingredientID = -1;
        Show(-1);
    }

    int Half => ingredientID == carrots ? 0 : 1;

    void Show(int which)
    {
        foreach (var (index, picture) in contents.Index())
            picture.Shown = index == which;
        if (which >= 0)
            GameLogicManager.InScene?.PlayElasticAnimation(contents[which]);
    }
}
