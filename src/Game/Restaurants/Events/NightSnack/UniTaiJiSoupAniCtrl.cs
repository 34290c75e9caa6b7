/*
 * Works entirely by the code of TaiJiSoupAniCtrl, with nothing overridden.
 */
namespace Tobrellan.Game;

public class UniTaiJiSoupAniCtrl : TaiJiSoupAniCtrl;
