/*
 * Works wholly through RollingTable; a change there reaches this table too.
 */
namespace Tobrellan.Game;

public class Uni12_BlackForestRouladenTableCtrl : RollingTable;
