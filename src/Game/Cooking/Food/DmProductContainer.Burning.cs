/*
 * Marks food as burnt once its time is over, and tells the rest of the level about it. OnFrame
 * calls SetProductBurn when OvertimeStartTime has passed; BurnsEach decides whether the foods burn
 * one by one or the first one stands for the dish. Burn deals with a single food and passes it on
 * to TellOfBurning. AcceptThrowing lets the place take the double tap that throws burnt food away,
 * until DestroyCurrentProduct takes that back.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Food that stays too long burns, and is thrown away.
public partial class DmProductContainer
{
    public void SetProductBurn()
    {
        // OnFrame has already set OvertimeStartTime to 0, so leaving here drops this deadline
        // instead of trying again with each frame.
        if (PropManager.IsUseNoBurn)
            return;
        if (IsMulityCanBurn())
        {
            var burnt = 0;
            // Products refills one shared list on each call, so the loop walks a copy that such a
            // call cannot change.
            foreach (var product in Products().ToArray())
            {
                if (!product.IsCanBurn)
                    continue;
                Burn(product);
                if (!product.UseBoostFlag)
                    PlayerLevelData.CurBurnedCount++;
                burnt++;
            }
            if (burnt > 0)
                ShowBurnSmoke(true);
            AcceptThrowing(true);
            return;
        }

        var food = FirstProduct;
        // Food that is burnt already is not burnt or counted a second time.
        if (food is { IsBurn: false })
        {
            AcceptThrowing(true);
            if (food.IsCanBurn)
            {
                Burn(food);
                ShowBurnSmoke(true);
            }
            if (!food.UseBoostFlag)
                PlayerLevelData.CurBurnedCount++;
        }
        burnCallBack?.Invoke();
        ChangeWorkingObjState(2);
    }

    void Burn(DmProduct product)
    {
        VoiceManager.PlayMealBurnt(true);
        product.OnBurn(true);
        (Get<DeviceRunningAnimHandle>() ?? Object.Parent?.Get<DeviceRunningAnimHandle>())?.PlayEndAnim();
        TellOfBurning(product);
    }

    void TellOfBurning(DmProduct product)
    {
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FoodBurned, null, GetIngredientGroup(), null, null);
        if (FailReason is { } panel)
            panel.IngredientTarget = product.Object;
    }

    static GameFailReasonPanel? FailReason => UIManager.GetPanelByName<GameFailReasonPanel>("GameFailReasonPanel");

    /// <summary>Burns all that can burn here; counts as one.</summary>
    public void SetAllProductOnBurn()
    {
        ShowBurnSmoke(true);
        DmProduct? last = null;
        foreach (var product in Products().ToArray())
        {
            if (!product.IsCanBurn)
                continue;
            product.OnBurn(true);
            last = product;
        }
        if (last is null)
            return;
        PlayerLevelData.CurBurnedCount++;
        TellOfBurning(last);
    }

    // Burnt food is thrown away with a double tap. What the place took before comes back afterwards.
    bool? tookDoubleTaps;

    void AcceptThrowing(bool on)
    {
        if (Responder is not { } responder)
            return;
        if (on)
        {
            // Only the first call saves the old value. A second call would otherwise save the true
            // that the first one set, and a place that took no double taps would keep taking them.
            tookDoubleTaps ??= responder.IsResponseDT;
            responder.IsResponseDT = true;
        }
        else
        {
            responder.IsResponseDT = tookDoubleTaps ?? responder.IsResponseDT;
            tookDoubleTaps = null;
        }
    }
}
