/*
 * Registers the menu's lockable buttons with UnOpenFuncManager and shows each by its state: open,
 * greyed with a lock, or hidden. RegisterLockedButtons needs the fields from FindParts and must
 * run before RefreshBtnState, which walks the registered pairs. The grey effect set up in the
 * first is what the second turns up or down.
 */
namespace Tobrellan.Game;

// Buttons of features that open in the course of the game, or are only announced.
public partial class MenuPanel
{
    const int LaterText = 200363;

    void RegisterLockedButtons()
    {
        // Drops entries of an earlier menu, whose buttons may be gone.
        UnOpenFuncManager.ClearFunc(EPanelType.MenuPanel);
        Register(WorldBtn?.Object, 3);
        Register(SettingBtn?.Object, 5);
        Register(BackpackBtn?.Object, 4);
        Register(mTrophyBtn?.Object, 1);
        Register(mDailyTaskBtn, contDailyTaskID);
        // With no Flexible the comparison with null is false and the loop is skipped.
        for (var i = 0; i < Flexible?.Count; i++)
        {
            // The underscore picks the buttons with a number in their name, so WorldBtn_3 gets the
            // effect and CloseBtn doesn't.
            if (Flexible[i].Name.Contains('_') && Flexible[i].Child("Img")?.Get<Image>() is { } icon)
                icon.Effect = InstantiateMaterial(ESpecialMaterialType.ESMT_Grey);
        }
    }

    static void Register(SceneObject? button, int id)
    {
        if (button is not null)
            UnOpenFuncManager.AddFunc(EPanelType.MenuPanel, button, id);
    }

    void RefreshBtnState()
    {
        foreach (var (id, button) in UnOpenFuncManager.GetFunc(EPanelType.MenuPanel))
        {
            switch (UnOpenFuncManager.IsUnlock(id, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel()))
            {
                case EUnOpenState.Normal:
                    UnOpenFuncManager.AddFuncOpen(id);
                    Grey(button, 0);
                    Show(button.Child("lockImg"), false);
                    break;
                case EUnOpenState.FuncLock:
                    Grey(button, 1);
                    if (button.Child("Tip/Text")?.Get<Label>() is { } tip)
                        tip.Text = LanguageManager.Instance.GetText(LaterText);
                    Show(button.Child("lockImg"), true);
                    break;
                // Any state besides Normal and FuncLock takes the whole button away.
                default:
                    button.Shown = false;
                    break;
            }
        }
    }

    static void Grey(SceneObject button, float strength)
    {
        // Strength 0 leaves the picture as it is and 1 greys it fully; a button without picture or
        // effect is skipped.
        if (button.Child("Img")?.Get<Image>()?.Effect is { } grey)
            grey["_Strength"] = strength;
    }
}
