/*
 * Shows the level that an item needs. Callers give the level through SetUseLevel before Open,
 * because Open writes the text once from MinCanUseLevel; after a later change refreshInfo has to
 * be called again.
 */
using System.Globalization;

namespace Tobrellan.Game;

/// <summary>Tells from which level on an item can be used.</summary>
public partial class StoreLockItemPanel : WinBase
{
    public Label LockInfoTxt = null!;
    public int MinCanUseLevel;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        LockInfoTxt = mBaseBg!.Child("LockInfoTxt")!.Get<Label>()!;
        CloseBtn = mBaseBg!.Child("CloseBtn")!.Get<Button>()!;
        CloseBtn.Click.Add(Close);
        // A button on the panel's own object is optional; where it exists, clicking it closes the
        // panel too.
        Object.Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        refreshInfo();
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
    }

    public void SetUseLevel(int level) => MinCanUseLevel = level;

    public void refreshInfo() => LockInfoTxt.Text = string.Format(CultureInfo.InvariantCulture, LanguageManager.Instance.GetText(200334), MinCanUseLevel);
}
