/*
 * Carries a backend failure: a code to branch on, a text to report.
 */
namespace Tobrellan.Game;

public sealed record BackendError(int Code, string Message);
