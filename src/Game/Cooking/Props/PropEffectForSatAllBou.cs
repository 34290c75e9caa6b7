using Effect = Tobrellan.Game.ConfigureTable.Effect;

namespace Tobrellan.Game;

/// <summary>The music player: guests lose their patience more slowly.</summary>
public class PropEffectForSatAllBou : PropEffectDefine.IPropEffectHandler
{
    public bool status;

    /// <summary>Who wants to know, with on or off and the share of patience that is still lost.</summary>
    public Action<bool, float>? eventList;

    public float Rate { get; set; }

    public bool Status
    {
        get => status;
        set
        {
            if (status == value)
                return;
            status = value;
            Event(value, Rate);
        }
    }

    public void Event(bool ison, float rate) => eventList?.Invoke(ison, rate);

    public void Invoke(Effect prop, int count)
    {
        Rate = 100f / (prop.delayCurCustomers + 100);
        if (prop.delayCurCustomers != 0)
            Status = true;
    }

    public void Reset() => Status = false;
}
