/*
 * Keeps a city's name plate, or its download button, on top of the landmark. TheEarthCtrl calls
 * Init once the points exist, then Refresh in each late frame, which takes place and scale from
 * the city's point. mIsWaitUpdate is set while a download is pending: CreatDownloadBtn sets it,
 * and OnDownloaded clears it and then acts as a click, so the player goes on to the city without
 * touching it again.
 */
namespace Tobrellan.Game;

/// <summary>The name over a city on the globe, or the button that fetches the city.</summary>
public class WorldCityTip : Component
{
    const float Margins = 64, Narrowest = 150;

    static readonly Color ownCity = new(173 / 255f, 84 / 255f, 13 / 255f);
    static readonly Color ownPlate = new(1, 0.9f, 0.55f);

    public Image Plate = null!;
    public UIText cityNameTxt = null!;
    public RDownloadItem mDownloader = null!;
    public TheEarthCtrl? earthCtrl;
    public SceneObject? earthCity;
    public bool mIsWaitUpdate;

    WorldCtiyPoint? point;
    bool isOpen;

    public int CityIndex { get; set; }

    public void Init(int cIdx, SceneObject cityBtn, TheEarthCtrl eCtrl, bool isUnlock)
    {
        (CityIndex, earthCity, earthCtrl, point) = (cIdx, cityBtn, eCtrl, eCtrl.PointOf(cIdx));
        (mIsWaitUpdate, isOpen) = (false, cIdx < WorldTour.Newest);
        cityNameTxt.ChangeKey(WorldTour.NameOf(cIdx + 1), true);
        FitName();
        if (cIdx == WorldTour.Newest - 1 && WorldTour.NeedsDownload(cIdx + 1))
            CreatDownloadBtn(false);
    }

    void FitName()
    {
        // A label 120 wide gives 184, and one of 60 gives 150. The plate's present width is the
        // upper limit and must be at least 150, since Math.Clamp throws if the limits cross.
        var width = Math.Clamp(cityNameTxt.Object.Get<Label>()!.PreferredWidth + Margins, Narrowest, Plate.Box.Size.X);
        Plate.Box.Size = Plate.Box.Size with { X = width };
    }

    public void Refresh()
    {
        Object.Shown = isOpen && point!.Object.Shown;
        if (Object.Shown)
            RefreshDownloadBtnPos();
    }

    /// <summary>Name and button stand on the top of the landmark.</summary>
    public void RefreshDownloadBtnPos()
    {
        var foot = point!.Object;
        // The picture's upper edge is scaled and turned like the point itself, so the tip stays on
        // top of a leaning landmark.
        var top = Vector3.Transform(new Vector3(0, point.Landmark.Box.High.Y * foot.LocalScale.Y, 0), foot.LocalRotation);
        Object.Box!.Offset = foot.Box!.Offset + new Vector2(top.X, top.Y);
        // Names of crowded cities are favoured: the factor on the point's scale is 1.1 at size 1
        // and about 1.48 at size 0.55, with full size as the limit.
        Object.LocalScale = Vector3.Min(foot.LocalScale * 1.1f / MathF.Sqrt(point.Mark.Size), Vector3.One);
    }

    public void CreatDownloadBtn(bool DisplayImmediate)
    {
        // The downloader is set up once per wait; a later call with true merely swaps the plate
        // for the button.
        if (!mIsWaitUpdate)
            mDownloader.Init(HotUpdaterConfigHelper.GetCityAssetKeys(CityIndex + 1, true), OnDownloaded);
        mIsWaitUpdate = true;
        if (DisplayImmediate)
            (Plate.Object.Shown, mDownloader.Object.Shown) = (false, true);
    }

    public void ShowUpdate()
    {
        if (WorldTour.NeedsDownload(CityIndex + 1))
            CreatDownloadBtn(true);
    }

    void OnDownloaded()
    {
        // Cleared first, because PlayCityTipAni does not bring the plate back while a download is
        // pending.
        mIsWaitUpdate = false;
        PlayCityTipAni();
        OnClick();
    }

    public void PlayCityTipAni()
    {
        isOpen = true;
        if (mIsWaitUpdate)
            return;
        Plate.Object.Shown = true;
        Plate.Object.LocalScale = Vector3.Zero;
        Plate.Object.ScaleTo(1, 0.4).Ease(Ease.OutBack).Delay(0.5);
    }

    public void SetSelection()
    {
        Object.ToFront();
        Plate.Tint = ownPlate;
        cityNameTxt.Object.Get<Label>()!.Tint = ownCity;
        Plate.Object.OffsetYTo(12, 0.8).Ease(Ease.InOutSine).Loops(0, backAndForth: true);
    }

    public void OnClick() => earthCtrl!.CityPointBeTouched(CityIndex);

    public void JumpScene() => earthCtrl!.JumpSceneToCity(1);

    public void UnlockCity(float duration, bool isEnterCity) => point!.Open(duration, () =>
    {
        Init(CityIndex, earthCity!, earthCtrl!, true);
        if (isEnterCity)
            earthCtrl!.JumpSceneToCity(CityIndex + 1);
    });
}
