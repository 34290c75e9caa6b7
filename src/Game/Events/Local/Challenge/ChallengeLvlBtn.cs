/*
 * Draws one level of the challenge chain as won, next or still ahead, and decides what a click on
 * it does. InitButton compares its level with the activity's progress and stores the flags that
 * OnLevelBtnClick reads later, so it has to run again after progress or a wheel's state changes. A
 * click ends in one of the two callbacks from SetButtonClickAction, or in a shake.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A level of the cooking challenge. Checkpoints carry a wheel, as long as it can be spun.</summary>
public sealed class ChallengeLvlBtn : Component
{
    const string BLUE_BUTTON = "Assets/Common/Textures/Cities/MapCommon/Light/blue";      // to be played next
    const string YELLOW_BUTTON = "Assets/Common/Textures/Cities/MapCommon/Light/yellow";  // won
    /// <summary>
    /// Has to equal Spins in RestaurantChallengeActivity, which decides the red dot; otherwise the
    /// dot and the wheels shown here would disagree.
    /// </summary>
    const int Spins = 2;
    const int NotYetText = 212304;

    // From the template
    public Image _levelImage = null!;
    public Button _levelBtn = null!;
    public Label Number = null!;
    public SceneObject _turntableTrans = null!, MagicDust = null!;

    System.Action? startLevelAction;
    Action<LevelInfo>? openTurntableAction;
    LevelInfo? _levelInfo;
    Sprite? ahead;
    bool _isPass, hasWheel;

    static RestaurantChallengeActivity Challenge => RestaurantChallengeActivity.Instance;

    public override void OnCreate() => _levelBtn.Click.Add(OnLevelBtnClick);

    public void SetButtonClickAction(System.Action startLevel, Action<LevelInfo> openTurntable) => (startLevelAction, openTurntableAction) = (startLevel, openTurntable);
    public bool IsCheckPoint() => _levelInfo is { checkPoint: true };
    public bool IsSameLevel(int level) => _levelInfo?.lvl == level;
    public SceneObject GetTurntableTrans() => _turntableTrans;

    public void InitButton(LevelInfo li)
    {
        _levelInfo = li;
        // The template's sprite is kept on the first call only, because the image is overwritten
        // below and a refilled button may need it again.
        ahead ??= _levelImage.Sprite;
        // With Progress 4, levels 1 to 4 count as won, 5 is next, and 6 onwards are ahead.
        var next = Challenge.Progress + 1;
        _isPass = li.lvl < next;
        Number.Text = $"{li.lvl}";
        // While the unlock animation is still due, the next level keeps the sprite of a level
        // ahead, so that ToBlue has something to change.
        _levelImage.Sprite = _isPass ? Assets.Load<Sprite>(YELLOW_BUTTON) : li.lvl == next && !Challenge.IsNeedUnlockAnim() ? Assets.Load<Sprite>(BLUE_BUTTON) : ahead;
        hasWheel = li.checkPoint && Challenge.GetCheckPointState(li.lvl) < Spins;
        _turntableTrans.Shown = hasWheel;
        SetParticleState(hasWheel && li.lvl <= next);
        CommonDefine.Common.SetTargetGray(_turntableTrans, li.lvl > next, true);
        // A refilled button may still be bobbing from the last call; the old tween is ended before
        // the offset is set back.
        Tweens.Kill(_turntableTrans);
        _turntableTrans.Box!.Offset = new(0, 42);
        if (hasWheel && _isPass)
            _turntableTrans.OffsetYTo(62, 0.6).Loops(0, backAndForth: true);
    }

    public void OnLevelBtnClick()
    {
        VoiceManager.PlayTouch(true);
        // A won checkpoint with a spin left opens its wheel; a won level without one falls through
        // to the shake and gets no message.
        if (_isPass && hasWheel)
            openTurntableAction?.Invoke(_levelInfo!);
        else if (_levelInfo?.lvl == Challenge.Progress + 1)
            startLevelAction?.Invoke();
        else
            GiveWay();
    }

    // Nothing to play or to spin here, but the click was heard.
    void GiveWay()
    {
        CDoTween.Common.ShowNormalScaleShake(_levelImage.Object, null);
        if (!_isPass)
            CommonDefine.Common.ShowPopErrorText(Words.Of(NotYetText));
    }

    /// <summary>The level that has just opened.</summary>
    public void ToBlue()
    {
        _levelImage.Sprite = Assets.Load<Sprite>(BLUE_BUTTON);
        Object.ScaleTo(1.3f, 0.2).Ease(Ease.OutQuart).Loops(2, backAndForth: true);
        // Once this is cleared, a later InitButton draws the level blue by itself.
        Challenge._isNeedUnLockAnim = false;
    }

    public void SetParticleState(bool isShow) => MagicDust.Shown = isShow && IsCheckPoint();
}
