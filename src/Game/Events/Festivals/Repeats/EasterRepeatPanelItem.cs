/*
 * Reuses the shared level item unchanged, under a type of its own.
 */
namespace Tobrellan.Game;

public sealed class EasterRepeatPanelItem : ActivityMapRepeatPanelItem;
