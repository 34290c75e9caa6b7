/*
 * Answers with 0 when asked for the activity's pool index.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TournamentActivity : EventActivityBaseManager<TournamentActivity>
{
    public int GetActivityPoolIdx() => 0;
}
