using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>The countdowns of a bar of buttons. They run by the real clock, so also while the window is minimised.</summary>
public sealed class EntryCountdowns
{
    public const string TimeIsUp = "00:00:00";

    public List<IconBtnInfo> Running { get; } = [];

    /// <summary>Takes the place of one with the same name, and is written at once.</summary>
    public void Add(IconBtnInfo info)
    {
        info.AddTimeStamp = (float)Clock.RealStepNow;
        var known = IndexOf(info.ButtonName);
        if (known >= 0)
            Running[known] = info;
        else
            Running.Add(info);
        Write(info);
    }

    public void Remove(string name)
    {
        if (IndexOf(name) is >= 0 and var known)
            Running.RemoveAt(known);
    }

    public void Tick()
    {
        // From the end: one that is over takes itself off the list.
        for (var i = Running.Count - 1; i >= 0; i--)
        {
            if (i < Running.Count)
                Write(Running[i]);
        }
    }

    static void Write(IconBtnInfo info)
    {
        if (info.TimeText.Live() is not { } text)
            return;
        var left = info.RemainTime - (int)((float)Clock.RealStepNow - info.AddTimeStamp);
        if (left < 1)
            info.RefreshCB?.Invoke();
        else
            text.Text = Common.GetActivityRemainTimeTxt(left);
    }

    int IndexOf(string name) => Running.FindIndex(info => info.ButtonName == name);
}
