/*
 * Runs the shared offers dialog by the legendary activity's clock.
 */
namespace Tobrellan.Game;

/// <summary>The legendary offers.</summary>
public class NoticeLeDialog : NoticeOffersDialog
{
    protected override ELocalActType Activity => ELocalActType.ELAT_NoticeLeDialog;
}
