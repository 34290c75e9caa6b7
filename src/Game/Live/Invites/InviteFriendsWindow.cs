/*
 * Runs the invitation panel, which shows one of two pages: MainPanel with the items, or HelpPanel.
 * Fill blocks touches on the top bar, sets its counters and binds the items; Close gives the
 * touches back. Going to the help and returning switches the pages, the counters and the help
 * animation together.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game.DremloCooking.Activity.InviteFriends;

/// <summary>"InviteFriendsPanel": five places at the table, and a page that tells how to fill them.</summary>
public class InviteFriendsWindow : TopPanel
{
    // From the template
    public SceneObject MainPanel = null!, Items = null!;
    public InviteFriendsHelpWindow HelpPanel = null!;
    public Button BtnHelp = null!, BtnInvite = null!;

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Medium;

    static PlayerInfoPanel? TopBar => UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel");

    /// <summary>
    /// Without a top bar nothing happens. The help page calls it with no arguments, which passes an
    /// empty selection.
    /// </summary>
    public static void ShowCounters(params HiddenTopUI.HUDType[] counters) => TopBar?.Get<HiddenTopUI>()?.ChoseImgByType(counters);

    public override void Init()
    {
        base.Init();
        BtnHelp.Click.Add(HelpOnClick);
        BtnInvite.Click.Add(InviteFriendsMgr.Instance.InviteFriend);
        HelpPanel.SetCloseAction(CloseHelpOnClick);
    }

    protected override void Fill()
    {
        TopBar?.SetTouchEnable(false);
        ShowCounters(Gold, Diamond, Power);
        InitUI();
    }

    public void InitUI()
    {
        // Goes by the items, not the slots: with two friends, items 0 and 1 get them and the rest
        // show as free. Friends beyond the last item are not shown.
        for (var i = 0; i < Items.Count; i++)
            Items[i].Get<InviteFriendsItem>()!.Initialize(InviteFriendsMgr.Slots.ElementAtOrDefault(i), i);
        (MainPanel.Shown, HelpPanel.Object.Shown) = (true, false);
    }

    public override void Close()
    {
        base.Close();
        TopBar?.SetTouchEnable(true);
    }

    public override void OnBackKey()
    {
        // On the help page the back key only returns to the main page; the panel's own handling
        // comes from there.
        if (MainPanel.Shown)
            base.OnBackKey();
        else
            CloseHelpOnClick();
    }

    public void HelpOnClick()
    {
        ShowCounters();
        (MainPanel.Shown, HelpPanel.Object.Shown) = (false, true);
        HelpPanel.Open();
    }

    public void CloseHelpOnClick()
    {
        ShowCounters(Gold, Diamond, Power);
        (MainPanel.Shown, HelpPanel.Object.Shown) = (true, false);
        HelpPanel.Close();
    }
}
