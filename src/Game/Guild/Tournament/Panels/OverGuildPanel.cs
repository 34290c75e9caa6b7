namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Lies over the guild's panel for a while. The queue of panels does not know it: it would hide that one.</summary>
public abstract class OverGuildPanel : WinBase
{
    static readonly Color shade = new(0.02f, 0, 0.04f, 0.87f);

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        mBaseBg?.LocalScale = Vector3.One;
        if (mPanelImg is not null)
            mPanelImg.Tint = shade;
        UseLayer(UIManager.EUIRootType.EURT_Top);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
    }

    public override void PlayOpenAnimation()
    {
        Object.Shown = true;
        OpenAnimFinishCallback();
    }

    public override void PlayReviveAnimation()
    {
        ReviveAnimFinishCallback();
        Object.Shown = false;
    }

    public override void OpenAnimFinishCallback() => TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Object.Name, true, true);

    public override void ReviveAnimFinishCallback() { }
}
