/*
 * Lets the player swap the pet of one place. FillInfo has to run before Open: it looks up the
 * place and remembers the option that stands there, and Open gives up without them. A tap on a
 * button goes through OnPlayerSelectPet, which changes the place itself, so the yacht behind the
 * sheet is the preview. Apply records the choice and Undo brings the remembered option back; both
 * end in Close, which slides the sheet down and has Leave hide it.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The sheet on which a place's pet is chosen. Each moves in at once; cancelling brings the first one back.</summary>
public sealed class HomePetDialog : WinBase
{
    const float Up = -588, Down = -1000;
    const float ButtonPitch = 217, Margins = 60;
    const float AboveSheet = 0.5f;
    const int MostInView = 4;

    public SceneObject homePetBG = null!, templatePetItem = null!, petListContent = null!, petReplaceBG = null!;
    public ScrollBox scrollRect = null!;
    public Button applyBtn = null!, cancelBtn = null!;
    public UIText Title = null!;
    public NewPetItem? defaultPet, selectPet;
    public PetPosItem? touchPosItem;
    public List<SceneObject> petItemList = [];
    public int posIndex = -1, curPetIndex = -1;

    List<int> options = [];

    static PetRootManager? Places => HomeSceneManager.instance.Live()?.PetRootMgr;

    public void FillInfo(int _posIndex, int _petIndex)
    {
        touchPosItem = Places?.GetPetPosItemByPosIndex(_posIndex);
        // Both begin as the same option, so Apply can compare them to learn whether the pet has
        // changed.
        defaultPet = selectPet = touchPosItem?.GetPetItemByIndex(_petIndex);
        (posIndex, curPetIndex) = (_posIndex, _petIndex);
    }

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        applyBtn.Click.Add(Apply);
        cancelBtn.Click.Add(Undo);
    }

    public override void Open()
    {
        if (touchPosItem.Live() is not { } place || defaultPet is null)
        {
            Object.Shown = false;
            MultiPanelCtrl.Instance.SetHUDInfoBtnsEnable(true);
            return;
        }
        Object.Shown = true;
        base.Open();
        InitPetsItem();
        HomeTouchAction.CanShowArrowImg = false;
        CameraHandle.Instance?.MoveToPos(place.Object.Position + new Vector3(0, AboveSheet, 0), 0.4f);
        PlayOpenAnimation();
    }

    void InitPetsItem()
    {
        options = PetRootManager.OptionsAt(posIndex);
        // Buttons are kept between openings and only added to. One beyond this place's options, or
        // whose option has nothing owned, finds no pet at its index and is hidden, yet keeps its
        // index.
        while (petItemList.Count < options.Count)
            petItemList.Add(templatePetItem.Copy(petListContent));
        foreach (var (index, button) in petItemList.Index())
        {
            button.Shown = touchPosItem!.GetPetItemByIndex(index) is not null;
            if (button.Shown)
                FillButton(button, index);
        }
        // Three visible buttons give 3 * 217 + 60 = 711; from four on the width stays at 928 and
        // the row scrolls.
        var inView = Math.Min(MostInView, petItemList.Count(static button => button.Shown));
        petReplaceBG.Box!.Size = petReplaceBG.Box.Size with { X = inView * ButtonPitch + Margins };
        OnPlayerSelectPet(curPetIndex, showAudio: false);
    }

    void FillButton(SceneObject button, int index)
    {
        button.Name = $"Pet_{options[index]}";
        button.Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Extend/Texture/HomePet/Pets/icon_{options[index]}.png");
        var click = button.Get<Button>()!.Click;
        // The button may have served another place; without this its old handler would run as
        // well.
        click.Clear();
        click.Add(() => OnPlayerSelectPet(index, showAudio: true));
    }

    public void OnPlayerSelectPet(int petIndex, bool showAudio)
    {
        if (!IsOpened)
            return;
        if (showAudio)
            VoiceManager.PlayTouch(true);
        curPetIndex = petIndex;
        // A tap lets the pet make its entrance, while the first call from InitPetsItem just marks
        // the button and lets the pet carry on. Either way SetPetActive writes the option to the
        // save.
        touchPosItem!.ChangePet(petIndex, apply: showAudio);
        selectPet = touchPosItem.GetPetItemByIndex(petIndex);
        foreach (var (index, button) in petItemList.Index())
            button.Child("Icon")!.Shown = index == petIndex;
        Title.ChangeKey(CDManager.Data<BoosterInfoTable>().GetPropNameID(options[petIndex]), true);
    }

    /// <summary>How far the row must be scrolled to show this button.</summary>
    public float GetScrollViewNormalizedPosition(int k, float offset)
    {
        // Hidden buttons take no room, so only visible ones are counted. With six visible, two lie
        // outside the view: the button after one other gives 1 / 2 = 0.5, the one after three
        // gives 1.5, cut to 1.
        var hidden = petItemList.Count(static button => button.Shown) - MostInView;
        return hidden <= 0 ? 0 : Math.Clamp((petItemList.Take(k).Count(static button => button.Shown) + offset / ButtonPitch) / hidden, 0, 1);
    }

    public override void PlayOpenAnimation()
    {
        FalseTouch();
        PanelOpening();
        Layout.Now(Object);
        // Set after the layout, because the number of buttons and the width of the sheet have just
        // changed.
        scrollRect.Position = scrollRect.Position with { X = GetScrollViewNormalizedPosition(curPetIndex, 0) };
        Tweens.Kill(homePetBG);
        homePetBG.OffsetYTo(Up, BeginnerGuideManager.IsTutorialOpening ? 0 : 0.5).OnDone(OpenAnimFinishCallback);
    }

    void Apply()
    {
        if (!IsOpened)
            return;
        VoiceManager.PlayTouch(true);
        HomePetManager.Instance.SetPetAtPos(posIndex, curPetIndex);
        DataAnalysis.RecordDecoChanged(curPetIndex, 1, 0, posIndex, $"{defaultPet!.PetIndex}");
        // The stars and their sound are for a real change, not for confirming the pet that was
        // there.
        if (selectPet != defaultPet)
            Places?.OnReplaceApply(posIndex);
        Close();
    }

    void Undo()
    {
        if (!IsOpened)
            return;
        // The previews have overwritten the save, and showing the first option again also restores
        // it there.
        touchPosItem!.ChangePet(defaultPet!.PetIndex, apply: false);
        Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        defaultPet = selectPet = null;
        posIndex = curPetIndex = -1;
        Tweens.Kill(homePetBG, complete: true);
        homePetBG.OffsetYTo(Down, 0.5).OnDone(Leave);
    }

    /// <summary>
    /// Waits for the end of the slide, so the sheet stays visible on its way down and the arrows
    /// return after it.
    /// </summary>
    void Leave()
    {
        Object.Shown = false;
        HomeTouchAction.CanShowArrowImg = true;
        TrueTouch();
        ReviveAnimFinishCallback();
    }
}
