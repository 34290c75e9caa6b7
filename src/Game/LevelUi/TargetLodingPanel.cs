/*
 * Keeps the figures of the level's bar in public fields for other code to read and set; the
 * methods for effects and texts have empty bodies. Init sets the customers left, and OnFrame
 * copies the played time into PlayerLevelData.
 */
namespace Tobrellan.Game;

/// <summary>The bar above a level: target, time or customers left, combo.</summary>
[Pending]
public partial class TargetLodingPanel : WinBase
{
    public int MaxTarget;
    public int CurrentTarget;
    public int AnimTarget;
    public int OldTarget = -1;
    public int MaxRemain;
    public float RemainTime;
    public bool IsPlayingTargetAnim;
    public float CurrentComboTime;
    public float MaxComboTime;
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
        // Extra customers count from the start: 20 with 5 extra begin at 25.
        CurrentRemain = GameModeBase.MaxCustomerNum + GameInstance.AddExtraCustomer;
    }

    public override void OnFrame()
    {
        // Time is kept only in a running level that has a goal time, and never beyond it: goal 30,
        // played 42, gives 30.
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
    /// <summary>
    /// Each call takes one customer off and returns the new count, so 5 gives 4; do not call it
    /// just to look.
    /// </summary>
    public int GetCurrentRemain() => --CurrentRemain;
    public void GameFinished() { }
    public void ShowFlashPot() { }
    public int GetCurrentTarget() => CurrentTarget;
    /// <summary>
    /// The cast avoids whole-number division: 3 of 4 gives 0.75, not 0. MaxTarget must be set
    /// first.
    /// </summary>
    public float GetCrurentProgress() => (float)CurrentTarget / MaxTarget;
    public void ChangeCurrentRemain(int n) => CurrentRemain = n;
    public void SetComboSliderZeroFromMaxCombo() { }
    public void SetIsCombo(bool isCombo) => IsCombo = isCombo;
    public void PlayTargetIconShake() { }
    public void StopTargetIconShake() { }
    public void RefreshHUDBG() { }
}
