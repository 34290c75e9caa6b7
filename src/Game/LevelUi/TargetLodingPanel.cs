namespace Tobrellan.Game;

/// <summary>The bar above a level: target, time or customers left, combo.</summary>
[Pending]
public partial class TargetLodingPanel : WinBase
{
    public bool IsCombo;
    public int CurrentRemain;
    public SceneObject? freezeCombo;
    public SceneObject? Combo;
    public SceneObject? Target;

    /// <summary>The one of the level on screen.</summary>
    public static TargetLodingPanel? InScene => UIManager.GetExistencePanelByName<TargetLodingPanel>("TargetLodingPanel").Live();

    public override void Init()
    {
        base.Init();
        CurrentRemain = GameModeBase.MaxCustomerNum + GameInstance.AddExtraCustomer;
    }

    public override void OnFrame()
    {
        if (GameModeBase.GoalTime > 0 && GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning)
            PlayerLevelData.KeepGoalTime = MathF.Min((float)GameInstance.PlayedSeconds, GameModeBase.GoalTime);
    }

    public void UpdateComboSliderValue(int Value) { }
    public void UpdateCombeCountDown(bool IsRestart) { }
    public void UpdateComboGoldsText(int Value) { }
    public void WillChangeCurrentTarget(int targetNum) { }
    public void RefreshAnimTarget() { }
    public void ChangeTargetWithAnim() { }
    public SceneObject? GetTargetTransform() => Target;
    public int GetCurrentRemain() => CurrentRemain - 1;
    public void GameFinished() { }
    public void ShowFlashPot() { }
}
