/*
 * Takes a panel through opening and closing: Open runs Init once and marks the panel open, while
 * Close only clears that mark. Showing and hiding belong to the animation methods, which a
 * subclass or caller starts itself. PlayReviveAnimation ends in ReviveAnimFinishCallback, which
 * leads to CloseCallBack, and hides the object after that.
 */
namespace Tobrellan.Game;

/// <summary>A panel or dialog: set up at its first opening, hidden when it closes.</summary>
public partial class WinBase : Component
{
    public enum ESpecialMaterialType
    {
        ESMT_Grey = 0,
        ESMT_HighLight = 1,
        ESMT_HighLightValue = 2,
        ESMT_OutLine = 3,
        ESMT_FbFriGrey = 4,
    }

    public bool IsFirstOpen = true;
    public bool IsOpened { get; set; }
    public string PanelName = "";
    public bool IsNeedClickBG = true;
    public UIParam? mParam;
    public bool IsAnimationing;
    public SceneObject? mBaseBg;
    public Button? CloseBtn;
    public bool isMandatoryToStay;
    public Action? AndroidEscapeCloseCallBack;

    public virtual void Init() => mBaseBg = Child("BG");

    public virtual void Open()
    {
        if (IsFirstOpen)
        {
            // The flag falls before Init runs, so an Open called from inside Init would not set
            // the panel up twice.
            IsFirstOpen = false;
            Init();
        }
        IsOpened = true;
    }

    public virtual void Close() => IsOpened = false;

    public virtual void PlayOpenAnimation()
    {
        Object.Shown = true;
        CDoTween.Common.PlayOpenAnimation(mBaseBg, OpenAnimFinishCallback);
    }

    public virtual void PlayDialogOpenAnimation() => PlayOpenAnimation();

    /// <summary>
    /// Hiding comes last, so the close callback still runs while the panel is shown.
    /// </summary>
    public virtual void PlayReviveAnimation() => CDoTween.Common.PlayReviveAnimation(mBaseBg, () =>
    {
        ReviveAnimFinishCallback();
        Object.Shown = false;
    });

    public virtual void PlayDialogReviveAnimation() => PlayReviveAnimation();

    public virtual void OpenAnimFinishCallback() { }

    public virtual void ReviveAnimFinishCallback() => CloseCallBack();

    /// <summary>
    /// Empties the field before the call, so the action runs once and may register a new one for
    /// the next closing.
    /// </summary>
    public virtual void CloseCallBack()
    {
        var call = AndroidEscapeCloseCallBack;
        AndroidEscapeCloseCallBack = null;
        call?.Invoke();
    }

    public void SetBasetBtnInteractable()
    {
        if (Get<Button>() is { } button)
            button.Usable = true;
    }

    /// <summary>What Esc does to the panel on top: as if its close button were pressed.</summary>
    public virtual void OnBackKey()
    {
        if (CloseBtn.Live() is { IsActive: true, Usable: true } button)
            button.Press();
        else
            Close();
    }

    public override void OnDestroy() => UIManager.RemovePanelFromWinDic(Object.Name);

    /// <summary>
    /// ESMT_HighLight has no case of its own: it takes the default, as would a value outside the
    /// enum.
    /// </summary>
    public static Effect InstantiateMaterial(ESpecialMaterialType type) => Effects.New(type switch
    {
        ESpecialMaterialType.ESMT_Grey => "Assets/Materials/SpriteGrey.mat",
        ESpecialMaterialType.ESMT_HighLightValue => "Assets/Materials/SpriteHighLightValue.mat",
        ESpecialMaterialType.ESMT_OutLine => "Assets/Materials/SpriteOutLine.mat",
        ESpecialMaterialType.ESMT_FbFriGrey => "Assets/Materials/FbFriGrey.mat",
        _ => "Assets/Materials/SpriteHighLight.mat",
    });
}
