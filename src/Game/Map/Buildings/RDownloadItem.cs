/*
 * Fetches the content named by a list of labels and shows the progress until the update ends. Init
 * binds the widgets and stores the labels, so it must come before the first tap; the tap runs
 * TryStartDownload, which keeps its result in mDownloader. That field decides what is seen: the
 * button while it is null, the bar while it is set. OnLateFrame and the FinishDownload message
 * both lead to RefreshState, which ends the download.
 */
using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.DremloCooking.EventDefine;

namespace Tobrellan.Game;

/// <summary>A button that brings missing content, turns into its progress bar and is gone when that is over.</summary>
public class RDownloadItem : Component
{
    public int Id;
    public int IsFlip;
    public CityBuilding? CityBuildingComp;

    Button? mDownloadBtn;
    SceneObject? mDownloadBg;
    Image? mProgress;
    Label? mPercent;
    List<string> mLabels = [];
    Action? mFinishCallback;
    DownLoader? mDownloader;
    bool mIsDownloading;
    float mPercentFloat;
    int shownPercent = -1;

    public void Init(List<string> labels, Action? callback)
    {
        mDownloadBtn = Child("DownloadBtn")?.Get<Button>();
        mDownloadBg = Child("DownloadBg");
        mProgress = Child("DownloadBg/DownloadProgress")?.Get<Image>();
        mPercent = Child("DownloadBg/ProgressTxt")?.Get<Label>();
        // Clearing first leaves one handler after a repeated Init, so a tap starts one attempt.
        mDownloadBtn?.Click.Clear();
        mDownloadBtn?.Click.Add(OnStartDownload);
        // The test for a positive scale keeps a second Init from doing this again. Button and bar
        // are mirrored inside a mirrored parent, and -1 times -1 is 1, so their text still reads
        // the right way.
        if (IsFlip == 1 && Object.LocalScale.X > 0)
        {
            foreach (var part in (SceneObject?[])[Object, mDownloadBtn?.Object, mDownloadBg])
                part?.LocalScale = part.LocalScale with { X = -1 };
        }
        (mLabels, mFinishCallback) = (labels, callback);
        RefreshItem();
    }

    public override void OnShow() => RegisterMessages();

    public override void OnHide() => UnregisterMessages();

    public override void OnLateFrame()
    {
        if (!mIsDownloading)
            return;
        ShowProgress();
        RefreshState();
    }

    public void RegisterMessages() => PatchEventDefine.FinishDownload.Sent.Add(OnHandleEventMessage);

    public void UnregisterMessages() => PatchEventDefine.FinishDownload.Sent.Remove(OnHandleEventMessage);

    public void OnHandleEventMessage() => RefreshState();

    public void RefreshItem()
    {
        mIsDownloading = mDownloader is not null;
        mDownloadBg?.Shown = mIsDownloading;
        mDownloadBtn?.Object.Shown = !mIsDownloading;
        ShowProgress();
    }

    public void OnStartDownload()
    {
        // Sets mIsDownloading from mDownloader, so the test below sees the current state and a
        // running download blocks a new one.
        RefreshItem();
        if (!mIsDownloading && !CheckNetwork.CheckNetError(true))
            Go(TryStartDownload());
    }

    public async Task TryStartDownload()
    {
        var started = await AssetUpdateHelper.CheckUpdateAsset(mLabels, true);
        // The item may have been destroyed during the wait.
        if (this.Live() is null)
            return;
        // Two taps can both be waiting here; the first downloader to arrive is kept.
        mDownloader ??= started;
        RefreshItem();
    }

    public void RefreshState()
    {
        if (mDownloader is null)
        {
            Log.Warn("The download's row does not know its city");
            RefreshItem();
            return;
        }
        if (mDownloader.IsUpdating)
            return;
        // Read before the reference is dropped, which in turn must precede RefreshItem for the
        // button to come back.
        var succeeded = mDownloader.IsSucceed;
        mDownloader = null;
        RefreshItem();
        if (!succeeded)
            return;     // the button is back for another try
        Object.Shown = false;
        var done = mFinishCallback;
        // Cleared before the call, so the callback runs at most once for each Init.
        mFinishCallback = null;
        done?.Invoke();
    }

    void ShowProgress()
    {
        mPercentFloat = mDownloader?.DownloadPercentage ?? 0;
        mProgress?.Fill = mPercentFloat;
        // Cuts off the fraction, so 0.999 shows 99%. The text is written only on a change, and the
        // starting -1 lets the first 0 through.
        var percent = (int)(mPercentFloat * 100);
        if (percent != shownPercent)
            mPercent?.Text = $"{shownPercent = percent}%";
    }
}
