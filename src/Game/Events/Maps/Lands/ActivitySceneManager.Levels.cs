/*
 * Fills levelBtns from the scene, passes each level's status to its button and moves the camera to
 * a level or to the end of the path. InitLevelBtns has to come before the camera calls, which find
 * their target in levelBtns.
 */
namespace Tobrellan.Game;

// The path, and the camera above it.
public partial class ActivitySceneManager
{
    protected virtual void InitLevelBtns()
    {
        EachBelow<ActivityLevelBtn>("LevelBtns", button =>
        {
            // "ActBtn-1-12" is level 12.
            if (button.Object.Name.Split('-') is not [_, _, var number] || !int.TryParse(number, out var level))
                return;
            button.Init(CurrentCityID, level);
            levelBtns[level] = button;
            // Hidden until RefreshLevelBtn shows it, so a button whose level is not in the
            // festival's list stays out of sight.
            button.Object.Shown = false;
        });
        UpdateActivityLevel();
    }

    public void UpdateActivityLevel()
    {
        foreach (var (level, status) in Festival.GetActivityRestaurantLevels(-1))
        {
            if (levelBtns.TryGetValue(level, out var button))
                button.RefreshLevelBtn(status);
        }
    }

    public SceneObject? GetLevelBtn(int level) => levelBtns.GetValueOrDefault(level)?.Object;
    public Vector3 GetLevelPos(int level) => GetLevelBtn(level)?.Position ?? default;

    /// <summary>A level of the cycle that follows the path. It stays the same until it is won.</summary>
    public void ShowRepeatLevel()
    {
        var level = Festival.GetActivityTargetLastLevel(-1);
        if (level < 1)
        {
            level = Festival.GetRandomRepeatLevelLvl(CurrentCityID, -1);
            // Stored at once, so closing and opening the panel does not draw another level.
            Festival.SetActivityTargetLastLevel(level, -1);
        }
        VoiceManager.PlayTouch(true);
        UIManager.CheckOpenActivityLevelPanel(level, false);
    }

    // The camera

    public virtual void CheckCameraPos(int targetLevel)
    {
        // -1 asks for the level that the festival would select itself.
        if (targetLevel == -1)
            targetLevel = Festival.GetActivityRestaurantPreSelectMaxLevel(-1);
        // A target below 1, or at or past the last main level, gives way to the first selectable
        // level if there is one.
        if ((targetLevel < 1 || targetLevel >= Levels.GetActivityRestaurantMaxMainLevel(CurrentCityID, -1)) && Festival.GetActivityRestaurantPreSelectLevels(CurrentCityID, -1) is [var open, ..])
            targetLevel = open;
        // Without a button for the level the camera stays where it is.
        if (GetLevelBtn(targetLevel) is { } button)
            MoveToTargetPos(button, 0);
    }

    /// <summary>To the end of the path where there is no other target.</summary>
    public void MoveToTargetPos(SceneObject? target, float duration)
    {
        // Nothing moves if the place or the camera is gone.
        if ((target ?? FinalRewardTrans).Live() is { } place)
            CameraHandle.Instance.Live()?.MoveToTarget(place, duration);
    }

    /// <summary>
    /// A level without a button gives null, which sends the camera to the end of the path.
    /// </summary>
    public void MoveToOpenLevel(float moveDuration) => MoveToTargetPos(GetLevelBtn(Festival.GetActivityRestaurantPreSelectMaxLevel(-1)), moveDuration);
    public void MoveToFinalRewardPos(float moveDuration) => MoveToTargetPos(FinalRewardTrans, moveDuration);
}
