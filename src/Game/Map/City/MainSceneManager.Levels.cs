/*
 * Finds the level that holds a ticket, a key, missing stars or a goal, and sends the camera there.
 * The searches run upwards from level 1 to the highest level reached and give -1 when nothing
 * fits. Moves towards a key also make its level the blue one, on the button and in
 * PlayerRuntimeData, before the camera starts. The second half of the class draws the level
 * buttons again or lets them fly in one after another.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Which level has something to give, and the way there.
public partial class MainSceneManager
{
    const int NewButtons = 10;

    /// <summary>
    /// Seconds between the starts of two buttons that fly in.
    /// </summary>
    public float LevelBtnDisplayDelay = 0.2f;
    public float LevelBtnSpeed = 1000;
    public SceneObject? CurLevelBtnStartFlyPos;

    static int Reached => PlayerRuntimeData.PlayerMaxLevel(-1);

    public int GetContainsTicketLevel() => FirstLevel(static button => button.TicketIndex > 0);

    public int GetContainsKeyLevel() => FirstLevel(static button => button.ContainsLevelKey());

    public int GetContainsStarLevel(int star) => FirstLevel(button => button.levelStatus == star);

    /// <summary>The first level with the fewest stars, as long as these are less than asked for.</summary>
    public int GetBeforeStarLevel(int star)
    {
        // Asked for 3 stars, this looks for a level with status 1 first, then for one with 2.
        // Asked for 1, the loop does not run and the answer is -1.
        for (var fewer = 1; fewer < star; fewer++)
        {
            if (GetContainsStarLevel(fewer) is > 0 and var level)
                return level;
        }
        return -1;
    }

    /// <summary>
    /// Reads the player's data rather than the buttons, so it also works for levels that have no
    /// button.
    /// </summary>
    public int GetContainsGoalLevel(GoalType goal)
    {
        for (var level = 1; level <= Reached; level++)
        {
            var status = PlayerRuntimeData.GetCityLevelStatus(level);
            // A level that is not open ends the whole search, not just its own turn.
            if (status < 1)
                return -1;
            // A status above 3 has no level info to look up, so such a level is passed over.
            if (status <= 3 && Levels.GetLevelInfo(CurrentCityID, level, status).Goal == goal)
                return level;
        }
        return -1;
    }

    public bool CheckMoveToTicketLevel(float duration) => CheckMoveToTicketLevel(duration, out _);

    public bool CheckMoveToTicketLevel(float duration, out int moveLevel)
    {
        moveLevel = GetContainsTicketLevel();
        if (moveLevel < 1)
            return false;
        // The camera goes to the ticket, but a key that is wanted still makes its level the blue
        // one.
        if (KeyLevelIsWanted(out _) && GetContainsKeyLevel() is > 0 and var key)
            ChooseBlue(key);
        return MoveTo(moveLevel, duration);
    }

    public bool CheckMoveToKeyLevel(float duration, out int moveLevel)
    {
        // Gives 0 when no key is wanted and -1 when none is found; both mean that there is no
        // move.
        moveLevel = KeyLevelIsWanted(out _) ? GetContainsKeyLevel() : 0;
        if (moveLevel <= 0)
            return false;
        ChooseBlue(moveLevel);
        return MoveTo(moveLevel, duration);
    }

    public bool CheckMoveToKeyLevel(float duration, bool autoOpenPanel)
    {
        if (!CheckMoveToKeyLevel(duration, out int level))
            return false;
        // The panel waits until the camera has finished. A true answer above means that the camera
        // took the move.
        if (autoOpenPanel)
            CameraHandle.Instance.Live()?.AddDisplayFinishedCB(() => UIManager.CheckOpenLevelPanel(level, false));
        return true;
    }

    public bool CheckMoveToStarLevel(float duration, int star) => GetBeforeStarLevel(star) is > 0 and var level && MoveTo(level, duration);

    /// <summary>
    /// Does not move the camera; it settles which level is the blue one. When no key is wanted,
    /// that is the highest level the player can select.
    /// </summary>
    public void FindMoveToKeyLevel()
    {
        var wanted = KeyLevelIsWanted(out var level);
        if (!PlayerRuntimeData.IsVaildLevel(level))
            return;
        if (wanted)
        {
            level = GetContainsKeyLevel();
            if (level <= 0)
                return;
            // Direct access holds here, since GetContainsKeyLevel found this level through
            // levelBtns.
            levelBtns[level].ChangeToBlueBtn();
        }
        PlayerRuntimeData.PlayerBlueBtnLevel = level;
    }

    public void MoveToSecondRestauant(float duration)
    {
        if (buildings.Count > 1)
            CameraHandle.Instance.Live()?.MoveToTarget(buildings[1].Object, duration);
    }

    /// <summary>
    /// A level without a live button gives the zero vector, which looks the same as a button at the
    /// origin.
    /// </summary>
    public Vector3 GetLevelPos(int level) => levelBtns.GetValueOrDefault(level).Live()?.Object.Position ?? Vector3.Zero;

    public SceneObject? GetLevelBtn(int level) => levelBtns.GetValueOrDefault(level).Live()?.Object;

    // Buttons

    public void UpdateActivityLevel(bool OnlyGrap)
    {
        // Until the city's first building is open, the buttons are left as they are.
        if (CheckFirstRestauantUnlocked())
            UpdateActivityLevel(0, false);
    }

    /// <summary>Draws the buttons behind a level again, or lets them fly out of the building one after another.</summary>
    public void UpdateActivityLevel(int from, bool playAnim)
    {
        Log.Info($"UpdateActivityLevel {from} playAnim:{playAnim}");
        var last = Reached;
        for (var level = from + 1; level <= last; level++)
        {
            // This group stood in for a button that was not drawn; now the button itself is to
            // appear.
            FriendPicOnLevelDic.GetValueOrDefault(level).Live()?.Shown = false;
            // The last ten buttons start in turn. With 20 as the last level, level 11 waits 1 *
            // 0.2 = 0.2 seconds and level 20 waits 10 * 0.2 = 2 seconds.
            if (playAnim)
                Run(FlyInLater(level, LevelBtnDisplayDelay * Math.Min(NewButtons, level - last + NewButtons)));
            else
                InitSelBtnLevel(level, false);
        }
    }

    public void InitSelBtnLevel(int Level, bool IsActivity) => levelBtns.GetValueOrDefault(Level).Live()?.RefreshLevelBtn(IsActivity);

    public void PlayLevelBtnAnim(int Level) => levelBtns.GetValueOrDefault(Level).Live()?.PlayAnim(CurLevelBtnStartFlyPos, LevelBtnSpeed);

    IEnumerator<Wait> FlyInLater(int level, float delay)
    {
        yield return Wait.Seconds(delay);
        PlayLevelBtnAnim(level);
    }

    // At every tenth level the next building asks for keys.
    static bool KeyLevelIsWanted(out int top)
    {
        // Filled in even when the answer is false, because FindMoveToKeyLevel then uses it as the
        // blue level. The answer is true at 10, 20 and so on, once that level has been passed at
        // least once.
        top = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, false);
        return PlayerRuntimeData.IsVaildLevel(top) && top % 10 == 0
            && PlayerRuntimeData.GetCityLevelStatus(top) >= (int)CommonDefine.Common.ELevelStatus.LS_Passed1;
    }

    void ChooseBlue(int level)
    {
        levelBtns.GetValueOrDefault(level).Live()?.ChangeToBlueBtn();
        // Stored even when the level has no live button to colour.
        PlayerRuntimeData.PlayerBlueBtnLevel = level;
    }

    /// <summary>
    /// Levels without a button are passed over, so a find is sure to be a key of levelBtns.
    /// </summary>
    int FirstLevel(Predicate<LevelBtn> fits)
    {
        for (var level = 1; level <= Reached; level++)
        {
            if (levelBtns.TryGetValue(level, out var button) && fits(button))
                return level;
        }
        return -1;
    }

    /// <summary>
    /// Without a live camera the answer is false, as if there had been no move.
    /// </summary>
    static bool MoveTo(int level, float duration) => CameraHandle.Instance.Live()?.MoveToLevel(level, duration) ?? false;
}
