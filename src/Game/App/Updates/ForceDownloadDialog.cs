/*
 * Shows one bar for two uses: plain loading at the start of the game, and a download the player
 * has to wait for. A download comes in through the labels given to Open or through ShowPanel, and
 * OnFrame then draws it until it stops. Close lets it go and, in the startup scene, hands control
 * back to the start of the game.
 */
using System.Globalization;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The bar over the title screen: while the game starts, and while content comes that the player has to wait for.</summary>
public class ForceDownloadDialog : WinBase
{
    const int LoadingText = 200008;
    const int SizeText = 209014;

    Slider? mSlider;
    Image? mBg;
    Label? mProgressTxt;
    Label? mLoadPercentTxt;
    DownLoader? downLoader;
    /// <summary>
    /// Key of the record for a download at game start; GoOnFromEarlier builds it and End deletes
    /// the record under it.
    /// </summary>
    string _uniKey = "";
    bool _isGameStartDownload;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.LocalPosition = Vector3.Zero;
        Object.LocalScale = Vector3.One;
        mBg = Child("Background")?.Get<Image>();
        mSlider = Child("Background/Slider")?.Get<Slider>();
        mProgressTxt = Child("Background/Slider/ProgressTxt")?.Get<Label>();
        mLoadPercentTxt = Child("Background/Slider/LoadPercentTxt")?.Get<Label>();
    }

    public override void Open()
    {
        IsNeedClickBG = false;
        base.Open();
        Object.Shown = true;
        _isGameStartDownload = false;
        if (mBg.Live() is { } back)
            back.Enabled = Global.LoginAnimLoaded;
        Write(mProgressTxt, "");
        Write(mLoadPercentTxt, LanguageManager.Instance.GetText(LoadingText));
        // Without labels nothing is downloaded, and the bar moves only through SetSliderValue.
        if (mParam?.GetParam("Labels") is List<string> labels)
            Go(TryDownload(labels, mParam.GetParam("GameStartDownload") is true));
    }

    public async Task TryDownload(List<string> labels, bool isGameStartDownload)
    {
        // A null means there is no downloader to show. OnFrame then treats the dialog as a plain
        // loading bar.
        downLoader = await AssetUpdateHelper.CheckUpdateAsset(labels, false);
        if (downLoader is not null)
            ShowPanel(null, isGameStartDownload);
    }

    /// <summary>Shows a download; without a new one, the one it has.</summary>
    public void ShowPanel(DownLoader? newDownLoader, bool isGameStartDownload)
    {
        _isGameStartDownload = isGameStartDownload;
        // The downloader is settled before GoOnFromEarlier needs it; a null argument keeps the
        // present one.
        downLoader = newDownLoader ?? downLoader;
        if (isGameStartDownload && downLoader is not null)
            GoOnFromEarlier(downLoader);
        if (mBg.Live() is { } back)
            back.Enabled = Global.LoginAnimLoaded;
        Object.Shown = true;
    }

    // What came earlier today still counts, so that the bar does not begin anew.
    void GoOnFromEarlier(DownLoader download)
    {
        // App version and local day are part of the key, so a new version or a new day starts a
        // new record.
        _uniKey = string.Create(CultureInfo.InvariantCulture, $"------ CheckAssetsUpdate  GameStartDownload,{Platform.AppVersion},{Clock.DeviceLocal:yyyy:MM:dd}");
        // The first download of the day stores its total. If 100 was stored and only 60 is left
        // now, the 100 is handed to the downloader; an equal or larger total changes nothing.
        if (!Prefs.Has(_uniKey))
            Prefs.Set(_uniKey, download.TotalDownloadBytes);
        else if (Prefs.Float(_uniKey) > download.TotalDownloadBytes)
            download.UpdateLastDownloadBytes(Prefs.Float(_uniKey));
    }

    public void SetSliderValue(float v)
    {
        // Values outside 0 to 1 are brought to the nearer end, so 1.2 fills the bar.
        if (mSlider.Live() is { } bar)
            bar.Value = Math.Clamp(v, 0, 1);
        // At the first start the words come later than the bar.
        if (mLoadPercentTxt.Live() is { Text: "" } line)
            line.Text = LanguageManager.Instance.GetText(LoadingText);
    }

    public override void OnFrame()
    {
        // As a plain loading bar it stays until the login animation has loaded, then closes
        // itself.
        if (downLoader is not { } download)
        {
            if (Global.LoginAnimLoaded)
                Close();
            return;
        }
        Write(mProgressTxt, string.Create(CultureInfo.InvariantCulture, $"{LanguageManager.Instance.GetText(SizeText)}{download.DownloadedSize:0.00}MB/{download.TotalDownloadSize:0.00}MB({download.Speed})"));
        SetSliderValue(download.DownloadPercentage);
        // The cast cuts the fraction off, so 0.999 still reads "99%" and "100%" appears only when
        // all has come.
        Write(mLoadPercentTxt, $"{(int)(download.DownloadPercentage * 100)}%");
        // Success and failure both end the dialog, so a failed download does not hold the player
        // here.
        if (!download.IsUpdating)
            End(download);
    }

    void End(DownLoader download)
    {
        // After a failure the record stays, so that the next try on the same day counts on from
        // it.
        if (_isGameStartDownload && download.IsSucceed)
            Prefs.Delete(_uniKey);
        PlayerStatus.ChangeGameStatus(PlayerStatus.EPlayerGameStatus.EPGS_Idle);
        Close();
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
        // A plain loading bar only needs hiding. The steps below belong to the end of a download.
        if (downLoader is null)
            return;
        // Cleared before the calls below, so that another Close ends at the check above and does
        // not start the game twice.
        downLoader = null;
        ReloadCdManager();
        if (Scenes.Active.Name.StartsWith(CommonDefine.Common.GameStartupScene, StringComparison.Ordinal))
            Global.Instance.GameInitSuccessHandle(true);
    }

    public void ReloadCdManager() => CDManager.Reload();

    static void Write(Label? label, string text)
    {
        if (label.Live() is { } line)
            line.Text = text;
    }
}
