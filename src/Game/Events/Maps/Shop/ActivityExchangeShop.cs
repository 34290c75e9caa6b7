/*
 * Runs a panel of shop pages, each with the tab of the same index, so both lists must be equally
 * long. Init wires the tabs; Fill clears them and turns on the wanted one, and that change leads
 * to Turn, which shows the page, sets the currency in the HUD and lays out the goods. Multi-touch
 * is off from Fill until Close. The close callback runs after the revive animation.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The exchange panel: a tab for the event map's shop, one for the restaurant challenge's.</summary>
public class ActivityExchangeShop : TopPanel
{
    const int GemShop = 0;

    // From the template
    public GeneralHud Hud = null!;
    public List<Toggle> ToggleList = [];
    public List<ExchangeShopBase> ExchangeShopList = [];

    public bool DontExcuteCloseAction;

    /// <summary>
    /// Index of the page now chosen, not just the default: Turn updates it, and the HUD and
    /// tutorial read it.
    /// </summary>
    int _defaultShopId;
    Action? _closeFinishCB;

    public ActivityExchangeShop() => IsNeedClickBG = false;

    public override void Init()
    {
        base.Init();
        for (var i = 0; i < ExchangeShopList.Count; i++)
        {
            // The handler needs its own copy, since the loop variable is shared and would have run
            // past the end by the time a tab changes.
            var page = i;
            ExchangeShopList[i].InitShop();
            ExchangeShopList[i].Object.Shown = false;
            ToggleList[i].Changed.Add(isOn => Turn(page, isOn));
        }
    }

    public void SetCloseFinishCB(Action? action) => _closeFinishCB = action;

    protected override void Fill()
    {
        Touches.Multi = false;
        RefreshToggleState();
        _defaultShopId = mParam?.GetParamWithType<int>("ShopID") ?? GemShop;
        // A locked page gives way to the first unlocked one: asked for 1 with only 0 open, 0 is
        // taken. If none is open, FindIndex gives -1 and the wish stands.
        if (!ExchangeShopList[_defaultShopId].CheckExchangeShopUnlock() && ExchangeShopList.FindIndex(static page => page.CheckExchangeShopUnlock()) is >= 0 and var open)
            _defaultShopId = open;
        ToggleList[_defaultShopId].IsOn = true;
    }

    void Turn(int page, bool isOn)
    {
        ExchangeShopList[page].Object.Shown = isOn;
        if (isOn)
        {
            // Must come before RefreshHud, which picks the currency by this index.
            _defaultShopId = page;
            RefreshHud();
        }
        ExchangeShopList[page].DisplayShop(isOn);
        if (isOn)
            After(0.5, CheckTutorial);
    }

    public void CheckTutorial()
    {
        // Half a second has passed since the tab was turned, so the panel may be closed or another
        // page chosen.
        if (IsOpened && ExchangeShopList[_defaultShopId] is { Object.ShownInTree: true } page)
            page.AfterParentOpenAnimtation();
    }

    public void RefreshToggleState()
    {
        for (var i = 0; i < ToggleList.Count; i++)
        {
            var isOpen = ExchangeShopList[i].CheckExchangeShopUnlock();
            ToggleList[i].IsOn = false;
            ToggleList[i].Usable = isOpen;
            ToggleList[i].Object.Child("lock")?.Shown = !isOpen;
        }
    }

    public void RefreshHud()
    {
        Hud.ClearCurrency();
        Hud.AddCurrencyItem(_defaultShopId == GemShop ? GeneralMapExchangeShopDataCtr.Instance.CurrencyID : ChallengeExchangeDataCtr.Instance.CurrencyID, GeneralHud.HudType.HT_Left);
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        HiddenTopUI._instance.Live()?.ChoseImgByType();
        ExchangeShopList[_defaultShopId].OpenAnimFinishCallback();
    }

    public override void Close()
    {
        base.Close();
        Touches.Multi = true;
        foreach (var tab in ToggleList)
            tab.IsOn = false;
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        // The flag holds back one callback and is then cleared; the callback itself stays set for
        // the next closing.
        if (!DontExcuteCloseAction)
            _closeFinishCB?.Invoke();
        DontExcuteCloseAction = false;
    }
}
