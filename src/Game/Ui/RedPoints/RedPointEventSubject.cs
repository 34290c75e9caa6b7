/*
 * Keeps the last value handed to SetParam, without notifying observers.
 */
namespace Tobrellan.Game;

public class RedPointEventSubject : IGameEventSubject
{
    public object? param;

    public override void SetParam(object? value) => param = value;
}
