/*
 * Component whose Init, Open and Shut have no effect, in any order.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

[Pending]
public partial class GuildTournamentPage : Component
{
    public void Init() { }
    public void Open() { }
    public void Shut() { }
}
