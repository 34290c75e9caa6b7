/*
 * Relies on HammerTable for everything, so edits there affect it directly.
 */
namespace Tobrellan.Game;

public class UniGoldenSnowMeatTableCtrl : HammerTable;
