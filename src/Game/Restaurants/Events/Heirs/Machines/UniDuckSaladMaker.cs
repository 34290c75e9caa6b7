/*
 * Tosses nothing by code of its own; SaladTosser supplies all behaviour.
 */
namespace Tobrellan.Game;

public class UniDuckSaladMaker : SaladTosser;
