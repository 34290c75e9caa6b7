/*
 * Defines the effect kinds and the contract through which PropManager feeds, asks and resets their
 * handlers.
 */
namespace Tobrellan.Game;

public class PropEffectDefine
{
    public enum PropEffectType
    {
        Unknown = 0,
        Satisfaction_All_Double = 1,
    }

    public interface IPropEffectHandler
    {
        bool Status { get; set; }
        void Invoke(ConfigureTable.Effect value, int count);
        void Reset();
    }
}
