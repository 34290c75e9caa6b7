/*
 * Stands for an answer whose data has no members to read.
 */
namespace Tobrellan.Game.TobrellanApi;

public class ResultEmpty;
