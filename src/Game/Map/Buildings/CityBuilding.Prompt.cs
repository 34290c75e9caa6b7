/*
 * Builds the prompt before a building that may be opened, and plays the building's own figure.
 * ShowLoadUnlockAnimHandle makes the prompt with its scissors, sparkles and, before a sight, an
 * animated sign, then sets the waiting clip. While isDelayShowAnim is set the figure stays hidden,
 * until PlayRestaurantAppearAnim leads to Appear. That plays the growing clip, then the resting
 * one, and finishes through EndAppearing, which frees the map. PlayBuildingAppearAnim takes the
 * same way for a sight that is being opened.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// A building that may be opened: how it appears, and the ribbon and scissors before it.
public partial class CityBuilding
{
    const int Appearing = 0, Resting = 1;   // a building's clips
    const int SignLeaving = 0, SignWaiting = 1;
    const float Overlap = 0.2f;
    /// <summary>
    /// Both the fade of the building's image and the wait before what follows, so the two end
    /// together.
    /// </summary>
    const float SheetSeconds = 1.0833334f;

    public BuildingUnlockAnimHandle? waitUnlockAnimHandle;
    public Button? qusetBtn;
    SceneObject? buildingUnlockAni;
    SceneObject? animObj;
    SpineAnimCtrl? giftAnimHandle;

    public void ShowFirstRestauantLoadUnlockAnimHandle() => ShowLoadUnlockAnimHandle(true);

    public void ShowLoadUnlockAnimHandle(bool isFirstRestrauant)
    {
        // Only a null field loads, so later calls just set the clip again. The first restaurant is
        // loaded only at unlockLevel 0.
        if (waitUnlockAnimHandle is null && !isFirstRestrauant)
            LoadUnlockAnimHandle();
        else if (waitUnlockAnimHandle is null && unlockLevel == 0)
            LoadUnlockFirstRestruantAnimHandle();
        waitUnlockAnimHandle.Live()?.PlayBuildingCanUnlockAnim(buildingType);
    }

    void LoadUnlockAnimHandle()
    {
        if (buildingType == BuildingType.None || MakePrompt(IsRestaurant ? "RestaurantUnlock" : "BuildingUnlock") is not { } prompt)
            return;
        if (IsRestaurant)
            FindScissors(prompt, !isDelayShowAnim);
        // Without a figure of its own the building uses animPos, which is then renamed and, for a
        // sight, hidden until BringSightToLife shows it.
        buildingUnlockAni = MakeOwn("UnlockBuilding", buildingImg!.Object) ?? animPos;
        buildingUnlockAni?.Name = "UnlockRestuarant";
        buildingUnlockAni?.Shown = IsRestaurant;
        if (IsRestaurant && buildingUnlockAni is not null)
        {
            buildingUnlockAni.SetParent(prompt.Object, keepWorld: true);
            if (cityId <= 2 && animPos is not null)
                buildingUnlockAni.Position = animPos.Position;
            // Made transparent here; FadePromptIn brings it in once the ship has come.
            if (isDelayShowAnim)
                prompt.Get<Fader>()?.Alpha = 0;
        }
        FindSparkles();
        // Resets the animator first; ShowLoadUnlockAnimHandle sets the waiting clip right after.
        prompt.PlayBuildingWaitUnlockAnim(BuildingType.None);
        if (!IsRestaurant && lockGo?.Child("Quest") is { } quest)
        {
            giftAnimHandle = MapTemplates.Make(MapTemplates.Folder + "BuildingQuestDBAnim.prefab", quest)?.Get<SpineAnimCtrl>();
            giftAnimHandle?.PlaySpineAnim(SignWaiting, isLoop: true);
            // The picture below is made see-through, as the animated sign stands in for it.
            quest.Get<Image>()?.Tint = Color.White.WithAlpha(0);
        }
    }

    void LoadUnlockFirstRestruantAnimHandle()
    {
        if (MakePrompt("RestaurantUnlock") is not { } prompt)
            return;
        if (IsRestaurant)
            FindScissors(prompt, true);
        if (!isShowFirstRestauantUnlockAnim)
            FadePromptIn(0, 1.5);
        buildingUnlockAni = MakeOwn("UnlockBuilding", prompt.Object);
        buildingUnlockAni?.Name = "UnlockRestuarant";
        FindSparkles();
        prompt.PlayBuildingWaitUnlockAnim(BuildingType.None);
    }

    BuildingUnlockAnimHandle? MakePrompt(string name)
    {
        var prompt = MapTemplates.Make($"{MapTemplates.Folder}{name}.prefab", buildingImg?.Object);
        prompt?.LocalPosition = Vector3.Zero;
        // A failed make leaves the field null, so the next ShowLoadUnlockAnimHandle tries again.
        return waitUnlockAnimHandle = prompt?.Get<BuildingUnlockAnimHandle>();
    }

    void FindScissors(BuildingUnlockAnimHandle prompt, bool areReady)
    {
        // The search takes in hidden buttons. Scissors that are not ready stay hidden and
        // disabled: FadePromptIn shows them, EndAppearing enables them.
        qusetBtn = prompt.Child("QusetBG")?.GetBelow<Button>(hidden: true);
        prompt.Child("QusetBG")?.Shown = areReady;
        qusetBtn?.Enabled = areReady;
    }

    // Their burst is for the moment in which the building appears.
    void FindSparkles()
    {
        if (buildingUnlockAni?.Below("RestaurantUnlockPS") is not { } sparkles)
            return;
        appearePS = sparkles;
        sparkles.Shown = !isDelayShowAnim;
        if (!isDelayShowAnim)
            sparkles.Child("zha")?.Shown = false;
    }

    void FadePromptIn(double ribbonAfter, double scissorsAfter)
    {
        FadeIn(waitUnlockAnimHandle.Live()?.Get<Fader>(), 2, ribbonAfter);
        FadeIn(qusetBtn.Live()?.Object.Parent?.Get<Fader>(), 1, scissorsAfter);

        static void FadeIn(Fader? group, double seconds, double delay)
        {
            group?.Object.Shown = true;
            // Clear from the start, or it would be seen in full until the delayed fade begins.
            group?.Alpha = 0;
            group?.FadeTo(1, seconds).Delay(delay);
        }
    }

    // The building's own figure

    public void PlayBuildingAnim()
    {
        if (animObj is not null)
            return;
        animObj = MakeOwn("Build", animPos) ?? animPos;
        if (animObj is null)
            return;
        // Hidden until Appear shows it. Otherwise a sight with DragonBones clips in city 4 or 5
        // gets no clip here, and with such clips the first building of city 3 gets Appearing
        // rather than Resting.
        if (isDelayShowAnim)
            animObj.Shown = false;
        else if (animObj.GetBelow<DragonBonesAnimHandle>() is not { } handle)
            animObj.GetBelow<SpineAnimCtrl>()?.PlaySpineAnim(Resting, isLoop: true);
        else if (IsRestaurant || cityId is not (4 or 5))
            handle.SwitchAnimation(cityId == 3 && Id == 1 ? Appearing : Resting, false, 0, -1);
    }

    /// <summary>The ship has come: the dust sheet flies off, and the ribbon is ready to be cut.</summary>
    public void PlayRestaurantAppearAnim()
    {
        isAnimPlaying = true;
        CDAnim?.Fire("CDBuilding");
        VoiceManager.PlayBuildingSound(true);
        buildingImg?.FadeTo(1, SheetSeconds);
        FadeShadowIn(3.5);
        // Counted from the start, the ribbon begins to fade in after about 3.1 seconds (1.08 + 2)
        // and the scissors after about 4.6 (1.08 + 3.5).
        After(SheetSeconds, () =>
        {
            // Only the image is switched off: the prompt hangs below its object and would vanish
            // with it.
            buildingImg?.Enabled = false;
            lockGo?.Shown = false;
            FadePromptIn(2, 3.5);
            Appear(() =>
            {
                EndAppearing();
                MultiPanelCtrl.Instance.CheckAutoOpenPanel();
            });
        });
    }

    /// <summary>A sight with clips of its own grows while it is opened.</summary>
    public void PlayBuildingAppearAnim()
    {
        if (animObj is not null || animPos is null)
            return;
        // Marks the figure as taken, so PlayBuildingAnim will not cut in with the resting clip.
        animObj = animPos;
        if (isDelayShowAnim)
            animObj.Shown = false;
        else if (animObj.GetBelow<DragonBonesAnimHandle>() is not null || animObj.GetBelow<SpineAnimCtrl>() is not null)
            Appear(EndAppearing);
    }

    void Appear(System.Action done)
    {
        animObj?.Shown = true;
        isDelayShowAnim = false;
        if (appearePS.Live() is { } sparkles)
        {
            sparkles.Shown = true;
            After(2.7, static () => VoiceManager.PlayUnlockBuildSound(true));
        }
        if (animObj?.GetBelow<DragonBonesAnimHandle>() is { } handle)
        {
            handle.SwitchAnimation(Appearing, () =>
            {
                handle.SwitchAnimation(Resting, true, Overlap, 0);
                done();
            }, -Overlap);
        }
        else if (animObj?.GetBelow<SpineAnimCtrl>() is { } figure)
        {
            figure.PlaySpineAnim(Appearing, Complete: () =>
            {
                // The figure goes to rest 0.2 seconds later, while done runs at once.
                After(Overlap, () => figure.PlaySpineAnim(Resting, isLoop: true));
                done();
            });
        }
        else
        {
            // done has to run even without a clip, as it lets go of isAnimPlaying and the map's
            // touches.
            done();
        }
    }

    void EndAppearing()
    {
        NormalSubGo?.Shown = true;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.CanUnlockBuilding, (int)buildingType, Object);
        qusetBtn?.Enabled = true;
        isAnimPlaying = false;
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, Lock, true, true);
        TouchEventsManager.SetMoveable(TouchEventsType.Map, Lock, true);
    }

    void FadeShadowIn(double delay)
    {
        shadowImg?.Object.Shown = true;
        shadowImg?.Tint = Color.White.WithAlpha(0);
        shadowImg?.FadeTo(1, 2).Delay(delay);
    }
}
