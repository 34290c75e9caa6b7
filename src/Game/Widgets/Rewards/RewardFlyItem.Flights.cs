/*
 * Moves the icon along a bent path into its target and destroys it at the end. PlayAnimation is
 * the general flight: position, fade and scale run side by side, Land ends the first and Arrive
 * the last. ItemFormLevelPlayAni takes its time from the distance, while fillItemInfo leads
 * through FlyIntoParent to ItemAniPath for the yacht. Each flight first makes TargetTransform the
 * parent and keeps the world place, so local zero is the target and each path ends there.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// The three ways to fly: to any counter, from a level's button into the menu, and on the yacht.
public partial class RewardFlyItem
{
    const double UsualFadeLead = 0.3;
    const float FallSpeed = 1500;       // units a second

    public void PlayAnimation()
    {
        AnimationHelp.BeginPlayFlyItem(this);
        if (Get<HitTester>() is { } tester)
            tester.Enabled = false;
        Img.TakesTaps = false;
        // ItemPointEnter turns back when WaitTime has reached Flying, so a touch can't start a
        // second flight.
        WaitTime = Flying;
        StopAll();
        if (TargetTransform == null)
        {
            Land();
            return;
        }
        if (Type == RewardType.Gold)
            PlayerInfoPanel.AwaitGold(TargetTransform);
        Object.SetParent(TargetTransform, keepWorld: true);
        // Read after the change of parent, which alters the local scale; the flight ends at 0.9 of
        // this value.
        var scale = Object.LocalScale;
        // The tail is hung on before the order is set, so that its particles are lifted along with
        // the icon.
        var tail = AddTail(GetRewardPS());
        SetItemSortingOrder(startFlyOrder);
        FlyHome(flyEase).OnDone(Land);
        FadeBeforeArrival();
        Shrink(scale * 0.9f, () => Arrive(tail));
    }

    // Whatever happens on the way, who waits for the flight hears of its end.
    void Land()
    {
        // Cleared before the call, so it can't be called twice. Without a target the icon is
        // destroyed here; otherwise Burst does it once the shrinking is over.
        var end = FlyEndCallBack;
        FlyEndCallBack = null;
        end?.Invoke();
        if (TargetTransform == null)
            Object.Destroy();
    }

    Tween FlyHome(Ease ease)
    {
        var place = Object.LocalPosition;
        // The bend lies at 30% of X and 67% of Y: from (100, 300) the icon passes (30, 201) on its
        // way to zero.
        return Object.FollowLocalPath([new(place.X * 0.3f, place.Y * 0.67f, 0), Vector3.Zero], DurationTime).Ease(ease).Delay(DelayTime);
    }

    void FadeBeforeArrival()
    {
        // Counted back from the landing: a delay of 0.5 and a duration of 1 with no lead given
        // start it at 0.5 + 1 - 0.3 = 1.2 s. A lead of 0 stands for the usual one.
        var start = DelayTime + DurationTime - (DoFadeLeadTime == 0 ? UsualFadeLead : DoFadeLeadTime);
        if (isShowHightLight)
            Img.FadeTo(0, 0.1).Delay(start).OnDone(() => SetItemSortingOrder(endFlyOrder));
        else
            After(start, () => SetItemSortingOrder(endFlyOrder));
    }

    void Shrink(Vector3 end, Action arrive)
    {
        // With stayPos the icon first shrinks on the spot for 0.3 s. That time is taken off the
        // delay, so a delay of 0.8 leaves 0.5 and the last shrinking starts together with the
        // flight; a delay below 0.3 leaves no further wait.
        if (!stayPos)
        {
            this.ScaleTo(end, DurationTime).Delay(DelayTime).OnDone(arrive);
            return;
        }
        this.ScaleTo(Object.LocalScale * 0.8f, 0.3).Ease(Ease.OutBack).OnDone(() =>
        {
            this.ScaleTo(Object.LocalScale * 0.8f, 0.3);
            this.ScaleTo(end, DurationTime).Delay(Math.Max(0, DelayTime - 0.3f)).OnDone(arrive);
        });
    }

    void Arrive(SceneObject? tail)
    {
        if (TargetTransform.Live() is { } target)
        {
            // With keepScale the counter returns to the scale it has now, otherwise to 1.
            Pulse(target, keepScale ? target.LocalScale : Vector3.One);
            if (target.Name == "BagPos")
                PulseMenu();
            if (target.Name != "yachtGoldsImg" && Type != RewardType.Multifarious && !isInfoPanelNotJumpNum)
                Global.BeginJumpNum(Type);
        }
        if (Type is RewardType.Gold or RewardType.Multifarious)
            VoiceManager.PlayGoldDiamonFlyMoreSound(true);
        else if (Type == RewardType.Diamond)
            VoiceManager.PlayGoldDiamonFlyFewSound(true);
        Burst(tail);
    }

    static void Pulse(SceneObject target, Vector3 scale)
    {
        // Several icons may reach one counter; an unfinished pulse would pull at the same scale.
        Tweens.Kill(target);
        target.ScaleTo(scale * 1.2f, 0.15).OnDone(() => target.ScaleTo(scale, 0.3));
    }

    void PulseMenu()
    {
        if (UIManager.GetExistencePanelByName<MenuPanel>("MenuPanel")?.FlexibleBtn is { Object.ShownInTree: true } button)
            BtnAni(button);
    }

    SceneObject? AddTail(SceneObject? template)
    {
        if (template.Live()?.Copy(Object) is not { } tail)
            return null;
        tail.LocalPosition = Vector3.Zero;
        tail.Shown = true;
        return tail;
    }

    // What is left of the tail sparkles around the counter.
    void Burst(SceneObject? tail)
    {
        // Each way out destroys the icon: at once if there are no particles, after 0.5 s without
        // the highlight, else after the tail has passed three random points inside the icon's box
        // in 0.8 s.
        if (tail.Live()?.Get<Particles>() is not { } sparks)
        {
            Object.Destroy();
            return;
        }
        sparks.Size = new(sparks.Size.Low / 2, sparks.Size.High / 2);
        sparks.RateByDistance *= 2;
        if (tail!.Count > 1)
            tail[1].Shown = true;
        sparks.Play();
        if (!isShowHightLight)
        {
            After(0.5, Object.Destroy);
            return;
        }
        var half = Object.Box!.Size / 2;
        Vector3[] way = [Somewhere(half), Somewhere(half), Somewhere(half)];
        tail.FollowLocalPath(way, 0.8).Ease(Ease.OutCubic).OnDone(Object.Destroy);
    }

    static Vector3 Somewhere(Vector2 half) => new(Rand.Float(-half.X, half.X), Rand.Float(-half.Y, half.Y), 0);

    /// <summary>From a level's button into the menu.</summary>
    public void ItemFormLevelPlayAni()
    {
        if (TargetTransform == null)
        {
            Object.Destroy();
            return;
        }
        Object.SetParent(TargetTransform, keepWorld: true);
        AddTail(GetRewardPS());
        SetItemSortingOrder(startFlyOrder);
        var place = Object.LocalPosition;
        // From (400, 300) the icon bends through (320, 250), as Y loses an eighth of X, and takes
        // 500 / 1500 = 0.33 s.
        Object.FollowLocalPath([new(0.8f * place.X, place.Y - place.X / 8, place.Z), Vector3.Zero], place.Length() / FallSpeed)
            .Ease(Ease.InCubic)
            .Delay(DelayTime)
            .OnDone(() => Img.FadeTo(0, 0.2).OnDone(() =>
            {
                PulseMenu();
                Object.Destroy();
            }));
    }

    // The yacht

    /// <summary>To its place on the yacht's bar.</summary>
    public void fillItemInfo(RewardType type, int itemid, int count, float durationTime, float delaytime)
    {
        (Type, Img, DurationTime, DelayTime) = (type, Get<Image>()!, durationTime, delaytime);
        // The number is the tail's index in rewardPSList. A type outside these four gets an empty
        // path, so it has no target and the icon is destroyed below.
        var (target, tail, icon) = type switch
        {
            RewardType.Gold => ("BGImg/CityGlodsBGImg/GoldsImg", 0, Icons + "Prop/Normal/prop_100402.png"),
            RewardType.Diamond => ("BGImg/DiamonsBGImg/DiamonsImg", 1, Icons + "Common/diamond.png"),
            RewardType.Prop => ("BGImg/AchieveFlyPoint", 3, $"{Icons}Prop/Normal/{CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(itemid)}.png"),
            RewardType.YGold => ("BGImg/GoldsBGImg/GoldsImg", 0, Icons + "Common/hud_youtingbi.png"),
            _ => ("", 0, ""),
        };
        TargetTransform = target.Length > 0 ? UIManager.GetPanelByName("HomePlayerInfoPanel")?.Child(target) : null;
        if (TargetTransform is null)
        {
            Object.Destroy();
            return;
        }
        tailTemplate = tail < rewardPSList.Count ? rewardPSList[tail] : null;
        Show(icon);
        FlyIntoParent();
    }

    public void FlyIntoParent()
    {
        Tweens.Kill(Object);
        Object.SetParent(TargetTransform, keepWorld: true);
        var scale = Object.LocalScale;
        var tail = AddTail(tailTemplate);
        if (tail is not null)
            SetItemSortingOrder(startFlyOrder);
        ItemAniPath(scale * 0.9f, tail);
    }

    public void ItemAniPath(Vector3 endScale, SceneObject? tail)
    {
        FlyHome(Ease.OutQuad);
        Img.FadeTo(0, 0.1).Delay(DelayTime + DurationTime - 0.2f);
        // The pulse, the sparkle and the count hang on this tween, which ends after 0.3 + 1 = 1.3
        // s whatever DurationTime and DelayTime are.
        this.ScaleTo(endScale, 1).Delay(0.3).OnDone(() =>
        {
            Pulse(TargetTransform!, Vector3.One);
            Burst(tail);
            Global.BeginJumpNum(Type);
        });
    }
}
