/*
 * Keeps the time in which diamonds count twice, stored in PlayerRuntimeData. AddDoubleDiamondProp
 * starts or lengthens it from an item, and CheckDoubleDiamondState and GetLeftTime read it back.
 * The properties are a copy that GetDoubleDiamondData renews, so they are as fresh as the last
 * call that loaded them.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>For a while, every diamond that is bought counts twice. An item starts that time, or makes it longer.</summary>
public partial class DoubleDiamondDataMgr : Singleton<DoubleDiamondDataMgr>
{
    const int PropType = 27;

    /// <summary>The purchase that runs began within the time.</summary>
    public bool IsBuyDoubleDiamond;

    public int EventId { get; private set; }
    public DateTime StartDate { get; private set; }
    public DateTime EndDate { get; private set; }

    static DateTime Now => Global.GetServerTimeUtc();

    public void GetDoubleDiamondData()
    {
        // Dates that can't be read become the default, year 1, which counts as long over.
        var saved = PlayerRuntimeData.GetDoubleDiamondData();
        (EventId, StartDate, EndDate) = (saved.eventID, DateText.Read(saved.startTime) ?? default, DateText.Read(saved.endTime) ?? default);
    }

    public bool CheckDoubleDiamondState()
    {
        GetDoubleDiamondData();
        return EventId > 0 && StartDate <= Now && Now < EndDate;
    }

    public TimeSpan GetLeftTime() => CheckDoubleDiamondState() ? EndDate - Now : TimeSpan.Zero;
    public bool GetIsShowedIntroducePanel() => PlayerRuntimeData.GetDoubleDiamondShowedIntroducePanel();
    public void SetIsShowedIntroducePanel() => PlayerRuntimeData.SetDoubleDiamondShowedIntroducePanel(true);

    public void AddDoubleDiamondProp(int propId)
    {
        var props = CDManager.Data<BoosterInfoTable>();
        // Items of another type are passed over without a word.
        if (props.GetType(propId) == PropType)
            Lengthen(props.GetDurationTime(propId));
    }

    [DebugCommand("Add seconds of double diamonds")]
    void Lengthen(int seconds)
    {
        GetDoubleDiamondData();
        // Time still left is kept: with 600 seconds to go, an item of 300 makes 900. If it is
        // over, the 300 count from now. The start moves to now in both cases.
        PlayerRuntimeData.CreateNewDoubleDiamondData(eventId: 1, Now, (EndDate > Now ? EndDate : Now).AddSeconds(seconds));
        ActivityPanelNew.OnMap?.CheckDounbeDiamondBtn();
    }
}
