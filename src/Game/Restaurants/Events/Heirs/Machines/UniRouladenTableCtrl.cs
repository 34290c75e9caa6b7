/*
 * Uses RollingTable as it stands; only the type name differs.
 */
namespace Tobrellan.Game;

public class UniRouladenTableCtrl : RollingTable;
