/*
 * Follows the download that AssetUpdateHelper hands over and closes itself when the content has
 * come. Open fetches the downloader through CheckResourceFile, and OnFrame then polls it until it
 * succeeds or fails. With no downloader the dialog says so and stays until the player closes it.
 */
using System.Globalization;

namespace Tobrellan.Game;

/// <summary>How far the content is that the player waits for.</summary>
public class BackstageUpdateDialog : WinBase
{
    const int WaitText = 200231;
    const int DoneText = 200028;
    const int ComingText = 209004;
    const int FailedText = 209012;
    const int NothingText = 209013;

    Label? SureBtnText;
    Label? mDownloadProgressTxt;
    Label? mDownloadPercent;
    Slider? Loadbar;
    DownLoader? mDownloader;
    float mTotalBytes;
    string mTotalBytesStr = "";
    bool mIsUpdating;
    bool hasCome;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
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
        mDownloader = AssetUpdateHelper.GetDownLoader();
        // Set before Tell is called, because Tell picks the button's text by this flag as well as
        // writing the given line.
        mIsUpdating = mDownloader is not null;
        hasCome = false;
        Tell(mIsUpdating ? ComingText : NothingText);
        ShowProgress(0, "", "");
    }

    void Tell(int words)
    {
        if (Child("BG/StaticFileSizeTxt/Words")?.Get<Label>() is { } line)
            line.Text = LanguageManager.Instance.GetText(words);
        if (SureBtnText.Live() is { } text)
            text.Text = LanguageManager.Instance.GetText(mIsUpdating ? WaitText : DoneText);
    }

    public override void OnFrame()
    {
        // The order of the cases matters: still running, then succeeded, and whatever is left
        // counts as failed. The last two let the downloader go, so each outcome is handled in one
        // frame only.
        if (mDownloader is { IsUpdating: true })
        {
            UpdateProgressInfo();
        }
        else if (mDownloader is { IsSucceed: true })
        {
            // A last update puts the final figures on the bar before the downloader is let go.
            // hasCome then remembers the success over the frames in which closing has to wait.
            UpdateProgressInfo();
            hasCome = true;
            mDownloader = null;
            mIsUpdating = false;
        }
        else if (mDownloader is not null)
        {
            mDownloader = null;
            mIsUpdating = false;
            // After a failure the dialog stays open, so that the player can read the text and
            // close it.
            Tell(FailedText);
            return;
        }

        // It cannot close while it opens.
        if (hasCome && IsOpened && !IsAnimationing)
            Close();
    }

    public void UpdateProgressInfo()
    {
        // Until the first bytes arrive the bar keeps the zero and the empty texts from
        // CheckResourceFile.
        if (mDownloader is not { DownloadedSize: > 0 } download)
            return;
        // The total is turned into text only when it changes, not on each frame.
        if (download.TotalDownloadBytes != mTotalBytes)
            mTotalBytesStr = AssetUpdateHelper.TransferSizeToE(mTotalBytes = download.TotalDownloadBytes);
        // A share of 0.5 gives "50.00%"; the invariant culture keeps the decimal point the same in
        // all languages.
        ShowProgress(
            download.DownloadPercentage,
            string.Create(CultureInfo.InvariantCulture, $"{download.DownloadPercentage * 100:F2}%"),
            $"{AssetUpdateHelper.TransferSizeToE(download.DownloadBytes)}/{mTotalBytesStr}({download.Speed})");
    }

    void ShowProgress(float share, string percent, string amounts)
    {
        if (Loadbar.Live() is { } bar)
            bar.Value = share;
        if (mDownloadPercent.Live() is { } onBar)
            onBar.Text = percent;
        if (mDownloadProgressTxt.Live() is { } above)
            above.Text = amounts;
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }
}
