/*
 * Introduces the tower with the wins each stage takes and a countdown to the end of the event.
 * Init wires the button once, and Fill sets the contents and starts the countdown.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Presents the burger tower.</summary>
public sealed class DuvedeDevivEventFirstPanel : OfferPanel
{
    // From the template
    public List<Label> valueList = [];   // one for each point
    public Button ContinueBtn = null!;
    public Countdown TimeTxt = null!;

    static DuvedeDevivDataMgr Burger => DuvedeDevivDataMgr.Instance;

    protected override bool Bounces => true;
    protected override bool Shrinks => true;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(Close);
        TimeTxt.Over.Add(() => ContinueBtn.Usable = false);
    }

    protected override void Fill()
    {
        InviteFriendsWindow.ShowCounters();
        // Take keeps extra points from running past the labels; with fewer points the remaining
        // labels keep their text.
        foreach (var (place, point) in Burger.PointReceivedStateDic.Keys.Take(valueList.Count).Index())
            valueList[place].Text = $"{point}";
        Burger.SetLastAutoOpenPanelDate();
        // A countdown that ran out on an earlier showing left the button unusable.
        ContinueBtn.Usable = true;
        TimeTxt.Ask(static () => Burger.GetActiveLeftTime().TotalSeconds, Common.GetActivityRemainTimeTxt);
    }

    public override void Close()
    {
        base.Close();
        Burger.RefreshCityMapActIconBtn();
    }
}
