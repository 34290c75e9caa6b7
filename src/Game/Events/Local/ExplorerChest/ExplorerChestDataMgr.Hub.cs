/*
 * Describes the hub's button for the chests: it is there while ShouldDisplayEnterBtn(true) holds,
 * opens the chest panel, and takes its red dot from CheckIsNeedNotice.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class ExplorerChestDataMgr
{
    public static readonly HubEntry Entry = new(HubEntries.ExplorerChest, static () => Instance.ShouldDisplayEnterBtn(true), null, HubEntry.Opens(ExplorerPanelName))
    {
        Dot = (RedPoint.ERedPointEventType.ERPET_ExplorerChestBtn, ESubjectType.ENET_ExplorerChest, static () => Instance.CheckIsNeedNotice()),
        Lesson = new(2860),
        Above = ([Gold, Diamond, Power], ExplorerPanelName),
    };
}
