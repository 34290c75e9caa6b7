/*
 * Sets NoticeOffersDialog to work for the activity ELAT_NoticeExDialog.
 */
namespace Tobrellan.Game;

/// <summary>The exquisite offers.</summary>
public class NoticeExDialog : NoticeOffersDialog
{
    protected override ELocalActType Activity => ELocalActType.ELAT_NoticeExDialog;
}
