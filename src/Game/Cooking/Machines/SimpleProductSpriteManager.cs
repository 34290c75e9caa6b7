/*
 * Shows a machine's work in one picture that changes between a working and a done sprite.
 * AddSlotToTarget takes a portion only while the machine is idle. WorkDone then leaves the food at
 * EMS_Done, and GiveSlotToTarget hides the picture and calls finishCallback.
 */
namespace Tobrellan.Game;

/// <summary>A machine that shows what it does in pictures.</summary>
public partial class SimpleProductSpriteManager : BaseProductManager
{
    public enum SSpriteType
    {
        SST_Work = 0,
        SST_Done = 1,
    }

    public SceneSprite productSprite = null!;
    public Sprite?[] workingSprites = [];   // by the food's level
    public Sprite?[] doneSprites = [];

    public event ProductMakeDelegate? finishCallback;
    public event ProductMakeDelegate? autoWorkCallback;

    public void SetAutoWorkCallBack(ProductMakeDelegate? callback) => autoWorkCallback = callback;

    public override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Hides the picture before autoWorkCallback, which may already put in a portion whose
        // picture must stay.
        RestState();
        autoWorkCallback?.Invoke();
    }

    public void RestState()
    {
        productSprite.Object.Shown = false;
        Work.Take();
    }

    public override void StartWork() => Show(SSpriteType.SST_Work);

    public override void WorkDone()
    {
        Show(SSpriteType.SST_Done);
        state = EMachineState.EMS_Done;
    }

    void Show(SSpriteType type)
    {
        productSprite.Object.Shown = true;
        productSprite.Sprite = GetSprite(type);
    }

    public Sprite? GetSprite(SSpriteType type)
    {
        var pictures = type == SSpriteType.SST_Work ? workingSprites : doneSprites;
        // Levels count from 1. With three pictures, level 2 takes index 1, level 5 the last one
        // and level 0 the first. An empty array is caught beforehand, as Clamp throws when its
        // upper bound is -1.
        return pictures.Length == 0 ? null : pictures[Math.Clamp(ingredientLevel - 1, 0, pictures.Length - 1)];
    }

    public override bool AddSlotToTarget(ProductMakeDelegate? callback)
    {
        if (!IsIdle())
            return false;
        // Set only once the portion is accepted, so a refused call cannot take over the callback
        // of the one in work.
        finishCallback = callback;
        Run(StartMaking());
        return true;
    }

    public override void GiveSlotToTarget()
    {
        RestState();
        finishCallback?.Invoke();
    }
}
