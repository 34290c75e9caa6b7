/*
 * Shows the progress of a download in a window on the top UI root. Init looks up the child
 * widgets, Open fetches the current downloader and picks the button text, and OnFrame polls that
 * downloader until it succeeds and then closes the window. Widgets are optional: one that is not
 * found is skipped.
 */
using System.Globalization;

namespace Tobrellan.Game;

/// <summary>How far the content is that the player waits for.</summary>
public class BackstageUpdateDialog : WinBase
{
    const int WaitText = 200231;
    const int DoneText = 200028;

    Label? SureBtnText;
    Label? mDownloadProgressTxt;
    Label? mDownloadPercent;
    Slider? Loadbar;
    DownLoader? mDownloader;
    /// <summary>
    /// The total last turned into text; mTotalBytesStr is rebuilt only when the downloader reports
    /// another one.
    /// </summary>
    float mTotalBytes;
    string mTotalBytesStr = "";
    bool mIsUpdating;

    public override void Init()
    {
        base.Init();
        Object.SetParent(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top));
        SureBtnText = Child("BG/SureBtn/text")?.Get<Label>();
        mDownloadProgressTxt = Child("BG/StaticFileSizeTxt/value")?.Get<Label>();
        mDownloadPercent = Child("BG/DownloadSlider/LoadPercentTxt")?.Get<Label>();
        Loadbar = Child("BG/DownloadSlider")?.Get<Slider>();
        Child("BG/SureBtn")?.Get<Button>()?.Click.Add(Close);
        Child("BG/CloseBtn")?.Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        CheckResourceFile();
        PlayOpenAnimation();
    }

    public void CheckResourceFile()
    {
        // No downloader counts as finished: DoneText is shown, OnFrame has nothing to poll, and
        // the window stays until a button closes it.
        mDownloader = AssetUpdateHelper.GetDownLoader();
        mIsUpdating = mDownloader is not null;
        if (SureBtnText.Live() is { } text)
            text.Text = LanguageManager.Instance.GetText(mIsUpdating ? WaitText : DoneText);
    }

    public override void OnFrame()
    {
        if (mDownloader is { IsUpdating: true })
        {
            UpdateProgressInfo();
        }
        else if (mDownloader is { IsSucceed: true })
        {
            // A last refresh shows the final numbers. Dropping the downloader then keeps the next
            // frames from calling Close again.
            UpdateProgressInfo();
            mDownloader = null;
            mIsUpdating = false;
            Close();
        }
    }

    public void UpdateProgressInfo()
    {
        // Until something has been downloaded, the bar and texts keep their earlier content.
        if (mDownloader is not { DownloadedSize: > 0 } download)
            return;
        if (download.TotalDownloadBytes != mTotalBytes)
            mTotalBytesStr = AssetUpdateHelper.TransferSizeToE(mTotalBytes = download.TotalDownloadBytes);
        if (Loadbar.Live() is { } bar)
            bar.Value = download.DownloadPercentage;
        // The percentage is a fraction, so 0.256 shows as "25.60%"; the invariant culture keeps
        // the decimal point in every locale.
        if (mDownloadPercent.Live() is { } percent)
            percent.Text = string.Create(CultureInfo.InvariantCulture, $"{download.DownloadPercentage * 100:F2}%");
        if (mDownloadProgressTxt.Live() is { } text)
            text.Text = $"{AssetUpdateHelper.TransferSizeToE(download.DownloadBytes)}/{mTotalBytesStr}({download.Speed})";
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }
}
