/*
 * Decides on arrival at the globe whether the next city opens. WorldCameraManager calls
 * CheckNewCityEnable after the opening zoom. If a city is due, OpenNextCity saves it, lets a
 * lesson run and hands over to Embark, which starts the voyage. Otherwise the globe turns to the
 * latest city if that still needs its download, and a note appears if WorldTour.NewestIsPassed.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Once a visit: does the tour go on?
public partial class WorldMapPanel
{
    const int GlobeLesson = 1, FirstVoyageLesson = 2, VoyageLesson = 14;
    const int NotReadyText = 208101, WorldDoneText = 208102;

    static BeginnerGuideManager Guide => BeginnerGuideManager.Instance;

    public bool CheckNeedUnLockNewCity()
    {
        Log.Info($"City {WorldTour.Newest} has given {PlayerRuntimeData.PlayerKeysInCity(WorldTour.Newest)} keys");
        return CommonDefine.UnLockDefine.CheckIsCanUnlockNewCity() && WorldTour.NextIsDue;
    }

    public void CheckNewCityEnable()
    {
        if (CheckNeedUnLockNewCity())
        {
            OpenNextCity();
            return;
        }
        Guide.CheckTutorial(TriggerType.EnterPanel, GlobeLesson);
        var reached = PlayerRuntimeData.CanSelectWorld();
        if (WorldTour.NeedsDownload(reached))
            MoveToSelectCity(reached - 1, false);
        if (WorldTour.NewestIsPassed)
            TellOfTourEnd();
    }

    void OpenNextCity()
    {
        PlayerRuntimeData.MakeWorldInfoIfNull(WorldTour.Newest + 1);
        var reached = PlayerRuntimeData.CanSelectWorld();
        PlayerRuntimeData.EnableWorldMapCity(reached);
        // Saved before the voyage, so leaving halfway does not lose the city.
        PlayerRuntimeData.Save();
        Guide.CheckTutorial(TriggerType.EnterPanel, reached == 2 ? FirstVoyageLesson : VoyageLesson);
        if (BeginnerGuideManager.IsTutorialOpening)
            Guide.AddToTutorialEndCb(PlayEnterNewCityAni);
        else
            PlayEnterNewCityAni();
    }

    /// <summary>
    /// With two cities reached, 1 is passed: the number of the city left and the index of the new
    /// one.
    /// </summary>
    public void PlayEnterNewCityAni() => Run(Embark(PlayerRuntimeData.CanSelectWorld() - 1));

    IEnumerator<Wait> Embark(int from)
    {
        while (BeginnerGuideManager.IsTutorialOpening)
            yield return Wait.Seconds(1);
        // Lets Arrive in WorldCameraManager release the input first; otherwise that release would
        // undo the voyage's lock.
        yield return Wait.Frame;
        earthCtrl!.AniBeginStepOne(from);
    }

    static void TellOfTourEnd()
    {
        var note = World.Tagged("UICanvas")!.Child("TourEnd")!;
        var words = LanguageManager.Instance;
        var text = WorldTour.Newest < CommonDefine.UnLockDefine.UnLockedMaxCityID ? NotReadyText : WorldDoneText;
        note.Shown = true;
        note.Child("Words/Text")!.Get<Label>()!.Text = string.Format(words.GetText(text), words.GetText(WorldTour.NameOf(WorldTour.Newest)));
        note.LocalScale = Vector3.Zero;
        note.ScaleTo(1, 0.4).Ease(Ease.OutBack);
    }
}
