/*
 * Shows a short hint by copying its label into the scene below a given object. FillInfo must run
 * before Open, which reads the type, parent and place stored there. Open removes the hint before,
 * lets the new copy grow and sets a timer for Close, which destroys the copy.
 */
namespace Tobrellan.Game;

/// <summary>A few words that stand in the scene for a moment, beside something that cannot be had yet. The panel itself stays hidden.</summary>
public partial class YachtItemLockHintPanel : WinBase
{
    public const int RoomLockTxtKey = 300053;
    public const int YachtLockTxtKey = 300054;
    public const int ThePopHintTxtKey = 200437;

    const double Seconds = 2.5;

    public SceneObject roomLock = null!;
    public UIText roomText = null!;
    public EHintType hintType;
    public SceneObject? parentTrans;
    public Vector3 HintTxtPos;
    public SceneObject? ParentGO;

    public float SetScale => hintType == EHintType.ThePop ? 0.5f : 0.005f;

    public void FillInfo(EHintType mHintType, SceneObject mParentTrans)
    {
        (hintType, parentTrans) = (mHintType, mParentTrans);
        // The place is taken now, so a parent that moves before Open is not followed.
        HintTxtPos = mParentTrans.Position + (mHintType == EHintType.YachtItemLock ? new Vector3(0, 1.5f, 0) : default);
    }

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
    }

    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, Object.Name, true);
        // Hides the panel itself and ends the earlier hint with its timer, which would otherwise
        // cut this one short.
        Close();
        if (parentTrans.Live() is not { } parent)
            return;
        // ThePop leaves the flag as it is, both here and in Close; the other types raise it here
        // and clear it there.
        HomeTouchAction.YachtHintTxtIsPlay |= hintType != EHintType.ThePop;
        roomText.Key = hintType switch { EHintType.ThePop => ThePopHintTxtKey, EHintType.RoomLock => RoomLockTxtKey, _ => YachtLockTxtKey };
        ParentGO = roomLock.Copy(parent);
        (ParentGO.Name, ParentGO.Position, ParentGO.LocalScale) = (roomLock.Name, HintTxtPos, Vector3.Zero);
        ParentGO.ScaleTo(SetScale, 0.25).Ease(Ease.OutBack);
        After(Seconds, nameof(Close));
    }

    public override void Close()
    {
        Cancel(nameof(Close));
        base.Close();
        Object.Shown = false;
        HomeTouchAction.YachtHintTxtIsPlay &= hintType == EHintType.ThePop;
        // The copy hangs below the parent and may be gone already.
        ParentGO.Live()?.Destroy();
    }
}
