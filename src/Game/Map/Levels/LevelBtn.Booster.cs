/*
 * Offers the booster that a level brings in a bubble over its button and hands it out on a tap.
 * Init calls InitPropBubble, which makes the bubble hidden; each draw then calls
 * RefreshPropBubbleBtn, which shows it and ties the tap to ShakeProp or GiveProp by Islock.
 * GiveProp records and saves the gift first, then opens the notice and the item's flight, which
 * ends in PopBubble. OpenItsLevel follows when the notice closes or the lesson ends.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The bubble over the level that brings a new booster. A tap gives the first few for free.
public partial class LevelBtn
{
    const string PropLock = "PropFly", PropNotice = "SelectBtnShowPropPanel";
    const int BoosterLesson = 2210, SkippedLesson = 2220;
    const int OpensAtText = 200064, FreeText = 200218;
    const float AboveButton = 40, AboveRewards = 118, Aside = 136, Covers = 115;

    public BoosterInfo? Boosterprop;
    SceneObject? SelBtnPropGo;
    SceneObject? PropBubble;
    Button? PropBBBtn;

    /// <summary>The bubble, while a tap gives what is in it.</summary>
    public SceneObject? FreeBooster => !Islock && SelBtnPropGo.Live() is { Shown: true } ? PropBubble : null;

    /// <summary>
    /// Null when there is no save or no such city. BoosterWaitingAt takes null as "already given",
    /// so without a record nothing is offered.
    /// </summary>
    static List<int>? GivenIn(int city) => PlayerRuntimeData.SaveDataRef?.PlayerWorldInfos?.Worlds.ElementAtOrDefault(city - 1)?.GivenPropLevel;

    /// <summary>The booster that this level brings, until it has been taken.</summary>
    public static BoosterInfo? BoosterWaitingAt(int city, int level) =>
        level <= 1 || GivenIn(city)?.Contains(level) != false ? null : CDManager.Data<BoosterInfoTable>().GetItemFromUnlockLevel(Levels.GetLevelID(city, level, 1));

    void InitPropBubble()
    {
        // The name must have exactly two hyphens; otherwise the level gets no bubble at all.
        if (Object.Name.Split('-').Length != 3)
        {
            Log.Warn("Wrong SelBtn Name---" + Object.Name);
            return;
        }
        Boosterprop = BoosterWaitingAt(currentCityID, level);
        SelBtnPropGo = Boosterprop is null ? null : MapTemplates.Make("Assets/CommonPanel/Prefab/LevelSelect/SelBtnProp.prefab", Object);
        if (SelBtnPropGo is not { } prop)
            return;
        prop.Box?.Offset = new Vector2(0, 2);
        PropBubble = prop.Child("PropBubble");
        PropBubble?.Shown = true;
        prop.Below("PropImg")?.Get<Image>()?.Sprite = MapTemplates.PropIcon($"prop_{Boosterprop!.id}");
        PropBBBtn = prop.Below("PropBtn")?.Get<Button>();
        prop.Shown = false;     // until its level comes into sight
    }

    void RefreshPropBubbleBtn()
    {
        // This is the button's own flag, not that of its hidden parent. GiveProp clears it, so a
        // bubble that was emptied does not come back with the next draw.
        if (PropBBBtn.Live() is not { Object.Shown: true } button)
            return;
        SelBtnPropGo!.Shown = true;
        PropBubble?.Box?.Offset = PlaceOfBubble();
        // Each draw comes through here; without clearing, the handlers would pile up and a locked
        // bubble would keep its shake after opening.
        button.Click.Clear();
        button.Click.Add(Islock ? ShakeProp : GiveProp);
        SelBtnPropGo?.Below("Hint")?.Child("Text")?.Get<Label>()?.Text = string.Format(LanguageManager.Instance.GetText(Islock ? OpensAtText : FreeText), level);
        SelBtnPropGo?.Below("Hint")?.Child("Lock")?.Shown = Islock;
        if (Islock)
            return;
        var guide = BeginnerGuideManager.Instance;
        guide.CheckTutorial(TriggerType.FirstUnlockProp, Boosterprop!.id, button.Object);
        if (!BeginnerGuideManager.IsTutorialOpening || guide.CurrentID != BoosterLesson)
            return;
        guide.AddToTutorialEndCb(OpenItsLevel);
        guide.FinshedOptTutorial(SkippedLesson, true, false);
    }

    // Where the path climbs, it steps aside for the neighbour that it would cover.
    Vector2 PlaceOfBubble()
    {
        // A neighbour at (30, 90) from here is within 115 sideways and more than 40 higher, so the
        // bubble goes to -136, or -108.8 while locked. A missing neighbour gives null and does not
        // match.
        foreach (var neighbour in (int[])[level - 1, level + 1])
        {
            if (sceneManeger?.GetLevelBtn(neighbour)?.LocalPosition - Object.LocalPosition is { X: > -Covers and < Covers, Y: > AboveButton } way)
                return new Vector2(way.X > 0 ? -Aside : Aside, 0) * (Islock ? 0.8f : 1);
        }
        return new Vector2(0, Islock ? AboveButton : AboveRewards);
    }

    void ShakeProp() => SelBtnPropGo?.Get<ClipPlayer>()?.Play("shake");

    void GiveProp()
    {
        if (Boosterprop is not { } booster || GivenIn(currentCityID) is not { } given || given.Contains(level))
            return;
        // The entry bars a second gift, and it is saved together with the booster before any
        // animation can be cut short.
        given.Add(level);
        PropManager.AddProp(booster.id, booster.defaultCount, true);
        PlayerRuntimeData.Save();
        PropBBBtn!.Object.Shown = false;
        // Filled before it opens, since Open copies the text to its label.
        UIManager.GetPanelByName<SelectBtnShowPropPanel>(PropNotice)?.FillInfo(LanguageManager.Instance.GetText(booster.UnlockTextId), OpenItsLevel);
        UIManager.OpenPanel(PropNotice, NeedCtrl: false);
        var from = PropBubble is { Count: > 0 } ? PropBubble[0] : Object;
        AnimationHelp.ShowItemFromSelBtn(from.Position, [booster.id], booster.defaultCount, PopBubble);
    }

    void PopBubble()
    {
        // The map takes no taps for 1.6 seconds; the bubble itself needs 0.6 of them to wait,
        // swell and shrink.
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, PropLock, false, true);
        SelBtnPropGo?.Below("PropImg")?.Get<Image>()?.FadeTo(0, 0.1);
        if (PropBubble is { } bubble)
            Tweens.Line(bubble).Wait(0.2).Then(bubble.ScaleTo(1.2f, 0.2).Ease(Ease.OutBack)).Then(bubble.ScaleTo(0, 0.2)).Do(() => SelBtnPropGo?.Shown = false);
        After(1.6, () => TouchEventsManager.SetEventsEnable(TouchEventsType.Map, PropLock, true, true));
    }

    // Not before the player has read what the booster is good for.
    void OpenItsLevel()
    {
        // Both the notice and the lesson call this at their end. If the other is still open, this
        // call does nothing and leaves the level to the later one. The button itself may be gone
        // by then.
        if (this.Live() is not null && !BeginnerGuideManager.IsTutorialOpening && !UIManager.CheckPanelOpeningByName(PropNotice) && PlayerRuntimeData.GetCityLevelStatus(level) == 1)
            UIManager.CheckOpenLevelPanel(level, false);
    }
}
