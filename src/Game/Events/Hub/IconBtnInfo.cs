namespace Tobrellan.Game;

/// <summary>The countdown of one button, known by the button's name. Without a text it never runs out.</summary>
public record struct IconBtnInfo(string ButtonName, SceneObject? BtnTrans, Label? TimeText, int StartTime, int RemainTime, float AddTimeStamp, Action? RefreshCB)
{
    public IconBtnInfo(SceneObject button, Label? text, int seconds, Action? over) : this(button.Name, button, text, 0, seconds, 0, over) { }
}
