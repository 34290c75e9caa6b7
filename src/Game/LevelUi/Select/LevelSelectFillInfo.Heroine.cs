/*
 * Decides whether the heroine and her advice appear beside the level, and moves her in and out.
 * CheckUpgradVezAndTip combines two reasons: a delivered box waiting to be unpacked, and an
 * upgrade that NeedShowTip finds worthwhile. It sets the text and the button's animation to match,
 * then lets the panel centre itself. It has to run again whenever deliveries or kitchen levels may
 * have changed.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

// Vez points at the upgrades while the kitchen can be made better.
public partial class LevelSelectFillInfo
{
    /// <summary>
    /// She rests at -214 and waits out at -2000; entering and leaving swap the two.
    /// </summary>
    const float girlStartPosX = -214;
    const float girlEndPosX = -2000;
    const int BestLevel = 3;
    const int UpgradeAdvice = 204501, UnpackAdvice = 200688;

    /// <summary>Something that the player cooks with already is below its best level, and its next one is not on the way.</summary>
    public bool NeedShowTip
    {
        get
        {
            // Without a level or a saved kitchen for its region there is nothing to compare, so no
            // advice is given.
            if (CurLevelInfo is not { } info || KitchenOf(info) is not { } kitchen)
                return false;
            var reached = PlayerRuntimeData.PlayerPassedMaxLevel();
            var ordered = PlayerRuntimeData.GetDeviceDeliveryDic() ?? [];
            // Strictly below: a device first usable at level 12 counts once the highest passed
            // level is 13, not at 12.
            bool IsInUse(Wares wares, int id) => wares.FirstUsableLevel(wares.TableId(info.region, id)) < reached;
            // Deliveries are keyed by table id, so the kitchen's own id has to be translated
            // first.
            bool IsOrdered(Wares wares, int id) => ordered.ContainsKey(wares.TableId(info.region, id));

            var enough = BestLevel;
            foreach (var device in kitchen.Devices.Where(device => IsInUse(Wares.Devices, device.ID)))
            {
                // The very first kitchen asks for less.
                if (info.region == 1 && device.ID is 1 or 2)
                    enough = 2;
                if (device.Level < enough && !IsOrdered(Wares.Devices, device.ID))
                    return true;
            }
            // Ingredients are measured against level 3 in all regions, the first included.
            return kitchen.Ingredients.Exists(food => food.Level < BestLevel && IsInUse(Wares.Ingredients, food.ID) && !IsOrdered(Wares.Ingredients, food.ID));
        }
    }

    // What was paid for helps only when it is unpacked. Its id, 0 for none.
    int WaitingBox => CurLevelInfo is { } info && PlayerRuntimeData.GetDeviceDeliveryDic() is { } deliveries
        ? deliveries.Keys.FirstOrDefault(item => Wares.Of(item).Shop(item) == info.region && PlayerRuntimeData.CheckSingleRestaurantSlotIsDelivery(item))
        : 0;

    /// <summary>
    /// City 1 is at index 0. A city outside the list or a shop not yet saved gives null, not an
    /// exception.
    /// </summary>
    static DmSaveData.ShopInfo? KitchenOf(LevelInfo level) =>
        PlayerRuntimeData.SaveDataRef?.PlayerWorldInfos?.Worlds.ElementAtOrDefault(level.cityId - 1)?.Shops.Find(shop => shop.ID == level.region);

    public void CheckUpgradVezAndTip()
    {
        var isBoxHere = WaitingBox != 0;
        // A box is reason enough by itself; otherwise the level must recommend an upgrade and the
        // kitchen must need one. Replays and other kinds of level show neither.
        VezAndUpTipTrans.Shown = Kind == LevelType.LT_Normal && !IsReplayGame && (isBoxHere || (CurLevelInfo!.upgradeRecom > 0 && NeedShowTip));
        Advice.ChangeKey(isBoxHere ? UnpackAdvice : UpgradeAdvice, true);
        // Reads Shown after it was set above, so the button beckons exactly when she is visible.
        UpgradeBtn?.Get<ClipPlayer>()?.Play(VezAndUpTipTrans.Shown ? "beckon" : "rest");
        (ParentPanelWinbase.Live() as LevelSelectPanel)?.Centre();
    }

    public void UpdateBtnDuangAni(bool ToPlay)
    {
        UpgradeBtn?.Get<ClipPlayer>()?.Play(ToPlay ? "beckon" : "rest");
        // Stopping also puts the lights to rest; starting leaves them alone, as ActiveAni takes
        // care of them.
        if (!ToPlay)
            lightObjs.ForEach(Rest);
    }

    public bool CheckVezCanShow() => VezAndUpTipTrans.Shown;

    public void PlayGirlEnterAnim(float duration, Action? cb) => SlideHeroine(girlEndPosX, girlStartPosX, duration, cb);

    /// <summary>
    /// She is hidden only when the slide has ended, and before the callback, which therefore finds
    /// her gone.
    /// </summary>
    public void PlayGirlExitAnim(float duration, Action? cb) => SlideHeroine(girlStartPosX, girlEndPosX, duration, () =>
    {
        Miatrans.Shown = false;
        cb?.Invoke();
    });

    void SlideHeroine(float from, float to, float duration, Action? cb)
    {
        Tweens.Kill(Miatrans);
        Miatrans.Shown = true;
        // With a duration of 0 or less she is put straight at the goal and the callback runs at
        // once, within this call.
        Miatrans.LocalPosition = Miatrans.LocalPosition with { X = duration > 0 ? from : to };
        // Leaving goes towards the smaller x and gains speed; entering slows down as she arrives.
        if (duration > 0)
            Miatrans.MoveLocalXTo(to, duration).Ease(to < from ? Ease.InQuad : Ease.OutQuad).OnDone(() => cb?.Invoke());
        else
            cb?.Invoke();
    }
}
