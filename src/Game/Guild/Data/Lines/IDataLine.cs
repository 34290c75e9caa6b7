/*
 * Gives data lines with different type arguments one common type, through which their loading can
 * be started, watched and ended.
 */
namespace Tobrellan.Game;

/// <summary>A <see cref="DataLoadingAttribute{T}"/> of whatever kind.</summary>
public interface IDataLine
{
    DataLoadingStatus Status { get; }
    void SetSuccessAction(Action? action, string? key);
    void SetFailureAction(Action? action, string? key);
    bool OnLoading(bool isForce, DataLoadingParameter[]? callbacks);
    void OnSuccess();
    void OnFailure();
}
