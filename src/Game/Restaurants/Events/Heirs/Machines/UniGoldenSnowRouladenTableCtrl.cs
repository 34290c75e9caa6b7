/*
 * Inherits RollingTable unchanged, as the other empty heirs of it do.
 */
namespace Tobrellan.Game;

public class UniGoldenSnowRouladenTableCtrl : RollingTable;
