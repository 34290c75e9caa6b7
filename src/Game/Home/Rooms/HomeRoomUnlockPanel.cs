/*
 * Shows an unlocked room in stages, first a fading backdrop and a clip, then title and name, and
 * destroys itself after the closing animation. FillInfo has to come before Init, which reads the
 * picture. Screen stays unusable until ShowName has got far enough, which also holds off the back
 * key, and Leave runs the caller's callback just before the object goes.
 */
namespace Tobrellan.Game;

/// <summary>Celebrates a new room with its picture and name. Built anew for each.</summary>
public class HomeRoomUnlockPanel : WinBase
{
    public SceneObject tocontinueTrans = null!, bg = null!, title = null!, animPos = null!;
    public UIText roomTextTrans = null!;
    public Image iconImg = null!;
    public int roomNameTxtId;
    public Sprite? roomSpr;
    public Action? endCallback;

    Button Screen => Get<Button>()!;

    public void FillInfo(int mNameId, Sprite? mRoomSpr, Action? mEndCallBack) => (roomNameTxtId, roomSpr, endCallback) = (mNameId, mRoomSpr, mEndCallBack);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        if (roomSpr is null)
            return;
        iconImg.Sprite = roomSpr;
        iconImg.NativeSize();
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
        Screen.Usable = false;
        mPanelImg!.Alpha = 0;
        mPanelImg.FadeTo(0.87f, 0.4);
        // These four start at scale 0, so that ShowName can let them grow once the clip has ended.
        bg.LocalScale = title.LocalScale = tocontinueTrans.LocalScale = roomTextTrans.Object.LocalScale = Vector3.Zero;
        PanelOpening();
        OpenAnimFinishCallback();
        VoiceManager.PlayGameWin(true);
        Get<ClipPlayer>()!.Play("CityGlow", done: ShowName);
    }

    void ShowName()
    {
        if (roomNameTxtId > 0)
            roomTextTrans.ChangeKey(roomNameTxtId, true);
        // Background and title take 0.3 + 0.3 + 0.2 seconds; at 0.8 the screen can be used, while
        // the last texts still grow.
        Tweens.Line(Object)
            .Then(bg.ScaleTo(1, 0.3))
            .Then(title.ScaleTo(1.2f, 0.3))
            .Then(title.ScaleTo(1, 0.2))
            .Do(() => Screen.Usable = true)
            .Then(tocontinueTrans.ScaleTo(1, 0.3))
            .With(roomTextTrans.Object.ScaleTo(1, 0.2));
    }

    public override void OnBackKey()
    {
        if (Screen.Usable)
            Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        Screen.Usable = false;
        // Stops ShowName's line, which also hangs on Object and could otherwise scale against the
        // closing one or make Screen usable again.
        Tweens.Kill(Object);
        Tweens.Line(Object)
            .Then(bg.ScaleTo(0, 0.3))
            .With(tocontinueTrans.ScaleTo(0, 0.3))
            .Then(animPos.ScaleTo(0, 0.5).Ease(Ease.InBack))
            .With(mPanelImg!.FadeTo(0, 0.5))
            .OnDone(Leave);
    }

    void Leave()
    {
        MultiPanelCtrl.Instance.PanelBeClosed(this, NeedHideHUD: endCallback is null, hideHomeMenuPanel: false);
        endCallback?.Invoke();
        Object.Destroy();
    }
}
