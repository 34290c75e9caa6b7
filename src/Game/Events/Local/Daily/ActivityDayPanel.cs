namespace Tobrellan.Game;

/// <summary>"ActivityDayDialog": the wins of the day, and the three gifts that they bring.</summary>
public sealed class ActivityDayPanel : ActivityDescriptionPanel
{
    // From the template
    public DayActivityPanel Progress = null!;

    protected override string IdKey => "timeID";

    public override void Init()
    {
        base.Init();
        Progress.Init();
    }

    public override void RefreshInfo()
    {
        base.RefreshInfo();
        Progress.Setup(Close);
    }

    public override void OnFrame()
    {
        if (Progress.IsOfYesterday)
            RefreshInfo();
    }
}
