/*
 * Runs the campaign of the mix and match pack on top of the dates, frame, avatar and purchase flag
 * kept in PlayerRuntimeData. An event enters through InitMixGiftPackInfo, which checks it and
 * hands it to Begin to be stored. From then on CheckActivityIsActive decides whether the pack is
 * on offer, and the frame, the avatar and the automatic opening follow it.
 */
using System.Globalization;
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Game;

/// <summary>The mix and match pack: the player picks what he likes and buys it as one product, once in a campaign.</summary>
public partial class MixGiftPackMgr : Singleton<MixGiftPackMgr>, RemoteActivity
{
    const int TestFrame = 104061;

    /// <summary>
    /// Turned off by the first automatic opening and not turned on again here, so the panel opens
    /// itself once in the life of this instance.
    /// </summary>
    bool _needAutoShow = true;

    static DateTime Now => Global.GetServerTimeUtc();
    static MixGiftInfoTable Table => CDManager.Data<MixGiftInfoTable>();

    public List<EventNameAndQueryId> GetRequestInformations() => [new(RemoteActivityManager.CampaignMixGift, -1)];
    public string GetStartTime() => GetMixGiftPackStartTime();
    public string GetEndTime() => GetMixGiftPackEndTime();
    /// <summary>
    /// The start belongs to the campaign and the end does not. A date that can't be read is null,
    /// which makes its comparison false and the pack inactive.
    /// </summary>
    public bool CheckActivityIsActive() => !GetMixGiftPackIsPurchase() && DateText.Read(GetStartTime()) <= Now && Now < DateText.Read(GetEndTime());
    /// <summary>
    /// The subtraction comes before the ??, so an unreadable end gives zero, while an end already
    /// past gives a negative time.
    /// </summary>
    public TimeSpan GetActivityLeftTime() => DateText.Read(GetEndTime()) - Now ?? TimeSpan.Zero;
    public int GetFrameId() => CheckActivityIsActive() ? GetMixGiftPackFrameId() : -1;
    public int GetAvatarId() => CheckActivityIsActive() ? GetMixGiftPackAvatarId() : -1;
    public List<DmSaveData.MixGiftPackRewardsItem> GetMixGiftPackRewardsItem() => GetMixPackRewardsItems() ?? [];

    public bool CheckAutoOpenPanel()
    {
        if (!_needAutoShow || !CheckActivityIsActive())
            return false;
        _needAutoShow = false;
        return true;
    }

    /// <summary>Each place's product ends in its share of the price.</summary>
    public string GetItemsProductId(List<MixGiftPackPropItem> items) =>
        $"mix_match_{items.Sum(static item => int.Parse(Table.GetMixGiftProductIdByPos(item.PropItemPos).Split('_')[2], CultureInfo.InvariantCulture))}";

    public virtual void InitMixGiftPackInfo(InGameEvent inGameEvent)
    {
        try
        {
            var frame = inGameEvent.ConvertConfig<MixGiftData>().frameId;
            var (start, end) = (RemoteActivityManager.Utc(inGameEvent.StartTime), RemoteActivityManager.Utc(inGameEvent.EndTime));
            // The exceptions thrown here and below land in the catch of this same method, so a bad
            // event is logged and the stored campaign stays as it was.
            if (end <= start)
                throw new JsonException("it ends before it begins");
            if (!IsFrame(frame))
                throw new JsonException($"there is no frame {frame}");
            // A stored end that is missing or past lets a new campaign in. An event with the very
            // end that is stored is the same campaign come again, and is not begun a second time.
            if (CheckRefreshMixGiftPackDataInfo(frame) && DateText.Write(end) != GetEndTime())
                Begin(start, end, frame);
        }
        catch (Exception error) when (error is JsonException or FormatException)
        {
            DataAnalysis.RecordLogMessage($"The mix and match pack from {inGameEvent.StartTime} to {inGameEvent.EndTime} is left out: {error.Message}");
        }
    }

    /// <summary>A campaign that has not ended is never replaced.</summary>
    public bool CheckRefreshMixGiftPackDataInfo(int newFrameId) => IsFrame(newFrameId) && !(DateText.Read(GetEndTime()) >= Now);

    /// <summary>
    /// Goes straight to Begin without the checks made for an event, so it also replaces a campaign
    /// that is still running.
    /// </summary>
    [DebugCommand("Mix and match pack: run for three days")]
    public static void Try() => Begin(Now, Now.AddDays(3), TestFrame);

    static bool IsFrame(int id) => id > 0 && CDManager.Data<FrameInfoTable>().GetFrameInfoByItem(id) is not null;

    static void Begin(DateTime start, DateTime end, int frame)
    {
        CreatNewMixGiftPackData(DateText.Write(start), DateText.Write(end));
        SetMixGiftPackFrameId(frame);
        TryInitMixGiftPackAvatar();
        // The map's button is told last, when the dates, frame and avatar are all stored.
        ActivityPanelNew.OnMap?.CheckMixGiftPackBtn();
    }
}
