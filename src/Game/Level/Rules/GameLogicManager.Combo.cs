/*
 * Connects the combo counter to the level's results and follows combo play. BindCombo gives
 * ComboInfoTable its callbacks on PlayerLevelData, plus FruitActivityHandle in the fruit activity;
 * the other methods handle the freeze prop, losses in a row and the best combo.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

public partial class GameLogicManager
{
    void BindCombo()
    {
        var combo = CDManager.ExtraHandle<ComboInfoTable>();
        combo.NoticeGenCombo = PlayerLevelData.ResponseGenCombo;
        combo.NoticeUpdateComboGolds = PlayerLevelData.ResponseUpdateComboGolds;
        combo.NoticeComboCount = PlayerLevelData.ResponseComboCount;
        combo.NoticeUpdateMaxCombo = PlayerLevelData.ResponseMaxComboCount;
        combo.NoticeComboScore = PlayerLevelData.CalculateFruitRunScore;
        combo.NoticeMaxCombo = PlayerLevelData.ResponseMaxCombo;
        // Added to the callback above, not put in its place, so ResponseUpdateComboGolds still
        // runs. The plain assignments before it drop older handlers, so binding again does not run
        // them twice.
        if (GameModeBase.CurActivityType == fruitActivity)
            combo.NoticeUpdateComboGolds += FruitActivityHandle;
    }

    public void UseFreezeCombo()
    {
        if (Global.IsJumpingScene)
            return;
        var bar = TargetLodingPanel.InScene;
        var target = GameModeBase.LevelGoal == GoalType.ForComboGolds ? bar?.freezeCombo : bar?.Combo;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.PropUsingInLevel, (int)EProp.EP_PropFreezeCombo, target, null, null);
    }

    /// <summary>Counts the combo-gold levels lost in a row.</summary>
    public void CheckComboFail(bool isFail) =>
        Global.comboContinuousFailCount = isFail && GameModeBase.LevelGoal == GoalType.ForComboGolds ? Global.comboContinuousFailCount + 1 : 0;

    public void ResponseGenCombo() => Log.Info("A combo");

    public void ResponseUpdateMaxCombo(int CurMaxCombo) => PlayerLevelData.CurMaxCombo = Math.Max(PlayerLevelData.CurMaxCombo, CurMaxCombo);
}
