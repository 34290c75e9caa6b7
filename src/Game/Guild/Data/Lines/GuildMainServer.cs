namespace Tobrellan.Game.GuildSystem;

/// <summary>Stands for the whole fetch of the guild.</summary>
public class GuildMainServer : DataLoadingAttribute<GuildMainServer>
{
    public bool LogSwitch;   // for developers: the chat link tells what it gets
}
