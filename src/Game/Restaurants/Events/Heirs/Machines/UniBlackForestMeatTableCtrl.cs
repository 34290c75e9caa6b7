/*
 * Acts as a plain HammerTable; its behaviour can only be changed there.
 */
namespace Tobrellan.Game;

public class UniBlackForestMeatTableCtrl : HammerTable;
