/*
 * Shows a booster as locked, or plays its unlocking once. OnFirstFrame asks ShowFirstUnlock and
 * calls ShowLock only when the answer is false. The unlocking is a chain: LockClourTonNomal
 * colours the lock, OtherClourTonNomal shakes it off and colours the button, and RedSmallCirJump
 * brings the count back. All of it relies on the parts that FindParts has collected.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Boosters that come later: grey with a lock; in the level that brings one, the lock falls off.
public partial class PropItem
{
    const int neverText = 200333, fromLevelText = 200619;

    void ShowLock()
    {
        isZero = unlockLevel == 0;
        if (LockImg is not { } locked)
            return;
        // For a booster of level 5, three passed levels give 4 < 5, so it is locked; four give 5 <
        // 5, so it is open.
        var isLocked = isZero || (unlockLevel != 1 && PlayerRuntimeData.PlayerPassedMaxLevel(Levels.GetCityFromTable(unlockLevel)) + 1 < Levels.GetMainLevelFromTable(unlockLevel));
        locked.Shown = isLocked;
        if (!isLocked)
            return;
        EnableSetGray();
        locked.Get<Button>()?.Click.Add(LockClick);
    }

    /// <summary>True when this is the level in which the booster is new to the player.</summary>
    bool ShowFirstUnlock()
    {
        var (city, level) = (PlayerRuntimeData.PlayerSelectedWorld, PlayerRuntimeData._playerSelectedLevel);
        if (LockImg is null || unlockLevel is 0 or 1 || city != Levels.GetCityFromTable(unlockLevel) || level != Levels.GetMainLevelFromTable(unlockLevel)
            || PlayerRuntimeData.GetCityLevelStatus(city, level) != (int)CommonDefine.Common.ELevelStatus.LS_Usable || PlayerRuntimeData.GetItemDic(PropID))
            return false;
        // Noted before the animation starts, because the check above uses this record to play the
        // unlocking only once.
        PlayerRuntimeData.AddItemToDic(PropID);
        Log.Info($"Booster {PropID} is new");
        EnableSetGray();
        LockImg.Shown = true;
        Run(LockClourTonNomal(0.1f));
        return true;
    }

    public void EnableSetGray()
    {
        foreach (var image in imageArr)
            SetGrey(image, 1);
        if (bgT is not null)
            bgT.Shown = false;
        if (PropImg is not null)
            PropImg.Object.Shown = false;
    }

    static void SetGrey(Image? image, float strength)
    {
        if (image is null)
            return;
        // The effect is made once for each image and then reused, so a fade only changes its
        // strength: 1 is fully grey, 0 is not grey.
        image.Effect ??= Effects.New("Assets/Materials/SpriteGrey.mat");
        image.Effect["_Strength"] = strength;
    }

    public IEnumerator<Wait> LockClourTonNomal(float lockImgtime)
    {
        var picture = LockImg!.Get<Image>();
        for (var passed = 0f; passed < lockImgtime; passed += Clock.Delta)
        {
            SetGrey(picture, 1 - (passed / lockImgtime));
            yield return Wait.Frame;
        }
        // The last frame seldom lands exactly on the end, so the rest of the grey is removed here.
        SetGrey(picture, 0);
        Run(OtherClourTonNomal(0.8f, 0.5f));
    }

    public IEnumerator<Wait> OtherClourTonNomal(float lockImgShakeTime, float otherImgtime)
    {
        yield return Wait.For(LockImg!.ShakeTurn(45, lockImgShakeTime));
        LockImg!.Shown = false;
        if (PropImg is not null)
            PropImg.Object.Shown = true;
        for (var passed = 0f; passed < otherImgtime; passed += Clock.Delta)
        {
            SetGrey(PropImg, 1 - (passed / otherImgtime));
            SetGrey(Get<Image>(), 1 - (passed / otherImgtime));
            yield return Wait.Frame;
        }
        // The fade covers only PropImg and the button's own image; other pictures greyed by
        // EnableSetGray lose their effect here.
        foreach (var image in imageArr)
            image.Effect = null;
        RedSmallCirJump();
    }

    public void RedSmallCirJump()
    {
        if (bgT is not { } badge)
            return;
        badge.Shown = true;
        var at = badge.LocalPosition;
        // Both jumps go up and back again, so the badge ends where it started, and only then is
        // the count refreshed.
        Tweens.Line(badge)
            .Then(badge.MoveLocalYTo(at.Y + 8, 0.1).Loops(2, backAndForth: true))
            .Then(badge.MoveLocalYTo(at.Y + 4, 0.2).Loops(2, backAndForth: true))
            .Do(() => RefreshPropCount(false));
    }

    // Why it is locked

    public void LockClick()
    {
        if (LockImg?.Child("LimitItem") is not { } hint)
            return;
        if (hint.Child("LimitTxt")?.Get<Label>() is { } text)
            text.Text = WhyLocked();
        if (hint.ShownInTree)
            return;
        // Closes the hint of another button. This has to come before this hint is shown, or the
        // search by name could hide it.
        if (World.Find("LimitItem") is { } other)
            other.Shown = false;
        hint.Shown = true;
        hint.Get<LimitItemAni>()?.ShowBtn();
        // If another button closed this hint early, its old timer may still be running and would
        // cut the new showing short.
        Cancel("DelayCloseMes");
        After(PassingWords.SecondsToRead(WhyLocked()), "DelayCloseMes");
    }

    string WhyLocked() => isZero
        ? LanguageManager.Instance.GetText(neverText)
        : string.Format(LanguageManager.Instance.GetText(fromLevelText), LanguageManager.Instance.GetText(CDManager.Data<CityInfoTable>().GetCityNameTextID(Levels.GetCityFromTable(unlockLevel))), Levels.GetMainLevelFromTable(unlockLevel));

    public void DelayCloseMes()
    {
        if (LockImg?.Child("LimitItem") is { } hint)
            hint.Shown = false;
    }
}
