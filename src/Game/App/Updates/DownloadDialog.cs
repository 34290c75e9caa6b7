/*
 * Offers all content for download and shows one of three states: a running download with its bar,
 * a button when something is missing, or a note that nothing is left. CheckResourceFile works out
 * the state and redraws everything. It runs on opening, after a click, and whenever OnFrame sees a
 * download begin or end.
 */
using System.Globalization;

namespace Tobrellan.Game;

/// <summary>Offers all content there is, from the settings.</summary>
public class DownloadDialog : WinBase
{
    const int SizeText = 209015;

    static readonly List<string> everything = [HotUpdaterConfigHelper.AllAssetLabel];

    Button? mDownloadBtn;
    SceneObject? mDownloadSlider;
    Label? mStaticDownloadTxt;
    Label? mDownloadProgressTxt;
    Label? mDownloadPercent;
    DownLoader? mDownloader;
    float mTotalBytes;
    string mTotalBytesStr = "";
    bool mIsUpdating;
    /// <summary>
    /// Holds the state of the offer even if the button itself is gone; OnDownloadClick, OnFrame and
    /// CheckResourceFile decide by it.
    /// </summary>
    bool isShowDownloadBtn;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        mDownloadBtn = Child("BG/InnerBG/DownloadBtn")?.Get<Button>();
        mDownloadSlider = Child("BG/InnerBG/ProgressSlider");
        mStaticDownloadTxt = Child("BG/InnerBG/StaticFileSizeTxt")?.Get<Label>();
        mDownloadProgressTxt = Child("BG/InnerBG/FileSizeTxt")?.Get<Label>();
        mDownloadPercent = mDownloadSlider?.Child("Text")?.Get<Label>();
        mDownloadBtn?.Click.Add(OnDownloadClick);
        Child("BG/CloseBtn")?.Get<Button>()?.Click.Add(Close);
        Child("BG/NothingLeft/OkBtn")?.Get<Button>()?.Click.Add(Close);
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
        mIsUpdating = mDownloader is not null;
        // A running download rules the button out without asking for missing assets. This call has
        // to precede ShowNothingLeft, which reads the flag it sets.
        ShowButton(!mIsUpdating && AssetsManager.CheckAssetNeedDownload(HotUpdaterConfigHelper.AllAssetLabel));
        // The size comes from the running download if there is one, otherwise from all content;
        // zero leaves both size texts empty.
        var size = mDownloader?.TotalDownloadBytes ?? AssetUpdateHelper.GetDownloadSizeAsync(everything);
        mTotalBytesStr = size > 0 ? AssetUpdateHelper.TransferSizeToE(size) : "";
        Write(mStaticDownloadTxt, size > 0 ? LanguageManager.Instance.GetText(SizeText) : "");
        ShowNothingLeft(!mIsUpdating && !isShowDownloadBtn);
        ShowBar(mIsUpdating);
        SetBar(mDownloader?.DownloadPercentage ?? 0);
        Write(mDownloadProgressTxt, mTotalBytesStr);
        // With a running download this replaces the plain total by amounts and speed. Without one
        // it returns at once, and the total stays.
        UpdateProgressInfo();
    }

    void ShowNothingLeft(bool on)
    {
        Child("BG/InnerBG")?.Shown = !on;
        Child("BG/NothingLeft")?.Shown = on;
    }

    void ShowButton(bool on)
    {
        isShowDownloadBtn = on;
        if (mDownloadBtn.Live() is not { } button)
            return;
        button.Usable = on;
        if (button.Get<Image>() is not { } picture)
            return;
        // The button gets a fresh material on each change, and only the grey one needs its
        // strength set.
        picture.Effect = InstantiateMaterial(on ? ESpecialMaterialType.ESMT_HighLight : ESpecialMaterialType.ESMT_Grey);
        if (!on)
            picture.Effect["_Strength"] = 1;
    }

    void ShowBar(bool on)
    {
        if (mDownloadSlider.Live() is not { } bar)
            return;
        bar.Shown = on;
        if (bar.Child("Fill Area") is { } fill)
            fill.Shown = on;
    }

    void SetBar(float value)
    {
        if (mDownloadSlider.Live()?.Get<Slider>() is { } bar)
            bar.Value = value;
    }

    public void OnDownloadClick()
    {
        if (!isShowDownloadBtn)
            return;
        // The update is started without waiting for it. If its downloader is not there yet when
        // CheckResourceFile looks, OnFrame finds it later through IsHaveAssetDownloading.
        Go(AssetUpdateHelper.CheckUpdateAsset(everything, true));
        CheckResourceFile();
    }

    public override void OnFrame()
    {
        if (mDownloader is { IsUpdating: true })
        {
            UpdateProgressInfo();
            return;
        }
        // While idle, the offer is watched for a download that began elsewhere; once
        // CheckResourceFile has taken it over, mIsUpdating is true and this branch is left.
        if (!mIsUpdating)
        {
            // One began after the question about mobile data.
            if (isShowDownloadBtn && AssetUpdateHelper.IsHaveAssetDownloading)
                CheckResourceFile();
            return;
        }
        // The end is dealt with only when no asset is downloading and no animation is playing;
        // until then each frame tries again.
        if (AssetUpdateHelper.IsHaveAssetDownloading || IsAnimationing)
            return;

        // After a failure the button offers it again.
        var hasCome = mDownloader is { IsSucceed: true };
        // CheckResourceFile replaces mDownloader, so the success has to be read before this call.
        // After a success the dialog closes; otherwise the redrawn state stays for another try.
        CheckResourceFile();
        if (hasCome)
            Close();
    }

    public void UpdateProgressInfo()
    {
        // A total of zero is passed over, so the texts written by CheckResourceFile stay in place.
        if (mDownloader is not { TotalDownloadBytes: > 0 } download)
            return;
        if (download.TotalDownloadBytes != mTotalBytes)
            mTotalBytesStr = AssetUpdateHelper.TransferSizeToE(mTotalBytes = download.TotalDownloadBytes);
        SetBar(download.DownloadPercentage);
        // A share of 0.25 is written as "25.00%".
        Write(mDownloadPercent, string.Create(CultureInfo.InvariantCulture, $"{download.DownloadPercentage * 100:F2}%"));
        Write(mDownloadProgressTxt, $"{AssetUpdateHelper.TransferSizeToE(download.DownloadBytes)}/{mTotalBytesStr}({download.Speed})");
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    static void Write(Label? label, string text)
    {
        if (label.Live() is { } line)
            line.Text = text;
    }
}
