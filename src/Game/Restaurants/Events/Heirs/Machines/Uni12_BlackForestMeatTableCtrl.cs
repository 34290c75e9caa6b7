/*
 * Takes all its behaviour from HammerTable and adds no members.
 */
namespace Tobrellan.Game;

public class Uni12_BlackForestMeatTableCtrl : HammerTable;
