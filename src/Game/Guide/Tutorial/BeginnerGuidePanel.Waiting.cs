using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// A step that waits lasts as long as the machine that it points at works.
public partial class BeginnerGuidePanel
{
    const float Instantly = 0.5f;
    const float WithoutAnyTime = 3;

    // Machines that go by the time of another: that one's restaurant and number
    static readonly Dictionary<int, (int Region, int Device)> timedBy = new()
    {
        [2003303] = (33, 1), [2075001] = (750, 2), [3070201] = (702, 1), [3074201] = (742, 1),
    };

    // Their food is turned, or joined by another, when it is half done.
    static readonly int[] cookInHalves = [2003502, 2003602, 2003704, 2004201, 2004703, 2004804, 2005303, 2005406, 2005605, 2071903, 2072802, 2075302];

    static MachineInfoTable Machines => CDManager.Data<MachineInfoTable>();

    double AutoCloseSeconds()
    {
        var target = Guide.CurHighLightGo.Live();
        var seconds = target is null ? 0 : WorkSeconds(target);
        // Some machines stand in a place that has an upgrade of its own, without any time.
        if (seconds <= 0 && target?.Get<BaseProductManager>() is { maxWorkingTime: > 0 } machine)
            seconds = machine.maxWorkingTime - machine.curWorkingTime + 0.1;
        return seconds > 0 ? seconds : Steps.GetFinishParameter(CurrentID) is > 0 and var written ? written : WithoutAnyTime;
    }

    double WorkSeconds(SceneObject target)
    {
        var place = target.Get<DmProductContainer>();
        var machine = target.Get<DmDevice>()?.TableID ?? (place is null ? 0 : MachineId(GameModeBase.ShopType, place.GetCookTimeLinkId()));
        if (machine == 0)
            return 0;
        if (PropManager.IsUseCutDownCookTime)
            return machine == 2001710 ? 1 : Instantly;

        var whole = TimeOf(timedBy.GetValueOrDefault(machine, (GameModeBase.ShopType, machine % MachineInfoTable.MachineSubMask)));
        return machine switch
        {
            2002104 or 2072904 => whole / 2,
            2001710 => whole - 3,
            2003101 when CurrentID == 2406 => Steps.GetFinishParameter(CurrentID) / 10.0,
            2003105 => target.Get<ChaoprayaPancakePlate>()?.workTime ?? 0,
            _ when cookInHalves.Contains(machine) || (machine, CurrentID) == (2003101, 2416) => (whole / 2) + 0.1,
            _ when place is { Working: true, ctrProduct: true } => Math.Max(Instantly, place.GetRemainWorkTime() + 0.1),
            _ => whole,
        };
    }

    static int MachineId(int region, int device) => Machines.GetPlayerCurrentDeviceTableIDFormGameID(region, device);

    static double TimeOf((int Region, int Device) machine) =>
        Machines.GetDeviceProductTime(MachineId(machine.Region, machine.Device), PlayerRuntimeData.PlayerDeviceLevel(machine.Region, machine.Device));
}
