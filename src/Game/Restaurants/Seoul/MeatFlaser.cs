/*
 * Answers a change of rolling position with an already completed task.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MeatFlaser : Component
{
    public Task CheckStartRolling(Vector2 orgRolling, Vector2 newRolling) => Task.CompletedTask;
}
