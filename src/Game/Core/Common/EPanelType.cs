/*
 * Tells two menu panels apart; an unset value means MenuPanel.
 */
namespace Tobrellan.Game;

public enum EPanelType
{
    MenuPanel = 0,
    HomeMenuPanel = 1,
}
