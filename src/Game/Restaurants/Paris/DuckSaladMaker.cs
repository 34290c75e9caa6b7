/*
 * Takes its whole behaviour from SaladTosser and adds no members.
 */
namespace Tobrellan.Game;

public class DuckSaladMaker : SaladTosser;
