/*
 * Answers an error report with the members of ResultError and no more.
 */
namespace Tobrellan.Game.TobrellanApi;

public class CommitErrorResult : ResultError;
