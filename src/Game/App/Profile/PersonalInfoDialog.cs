/*
 * Keeps two picks, one photo and one frame, and shows them together in a preview, while the open
 * tab decides which of the two a tap in the list changes. Fill reads both lists and starts from
 * what is worn; PhotoItemOnClick then stores the tapped id, and Refresh redraws cells and preview.
 * No pick reaches the player's record until OkBtnOnclick finds both unlocked and calls Wear.
 * Avatar and frame ids are looked up in separate lists, so the two picks never mix.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The player's name, avatar and frame. A choice is only tried on until it is confirmed.</summary>
public class PersonalInfoDialog : TopPanel
{
    const int UseText = 201495, GetText = 201496, LockedAvatarText = 201499, LockedFrameText = 201500;
    const int ForEveryoneText = 201502, NoFrameText = 201503, ForEverText = 201509, OwnedText = 206306, NotOwnedText = 206307, WornText = 206313;
    const int LessonPanel = 161;

    // From the template
    public Toggle BtnAvatar = null!, BtnFrame = null!;
    public Button BtnSelect = null!, PencilBtn = null!;
    public Label LocalNameTxt = null!, TextOwned = null!, TextAccess = null!, ProgressTxt = null!;
    public Slider Progress = null!;
    public ScrollList List = null!;
    public SceneObject Preview = null!, Cell = null!;

    List<PersonalItem> _avatarItems = [], _frameItems = [];
    int _pickedPhotoID = PersonalItem.None, _pickedFrameID = PersonalItem.None;
    bool _isAvatar = true;

    List<PersonalItem> Items => _isAvatar ? _avatarItems : _frameItems;
    int PickedId => _isAvatar ? _pickedPhotoID : _pickedFrameID;
    /// <summary>
    /// Null when the open list holds no entry with that id. The preview still shows the pick then,
    /// but the owned and access texts stay empty and the button treats it as unlocked.
    /// </summary>
    PersonalItem? Picked => Items.Find(item => item.ItemId == PickedId);
    bool IsWorn => _pickedPhotoID == PersonalInfoMgr.WornPhoto && _pickedFrameID == PersonalInfoMgr.WornFrame;

    public override void Init()
    {
        base.Init();
        BtnAvatar.Changed.Add(OnTabChanged);
        BtnSelect.Click.Add(OkBtnOnclick);
        PencilBtn.Click.Add(PencilBtnOnClick);
    }

    // Also when the name dialog has gone from above it.
    public override void OnShow() => LocalNameTxt.Text = ModifyNameDialog.NameOrRequest;

    protected override void Fill()
    {
        // Earned props are added before the lists are read, because an entry gets its Lock or
        // UnLock on creation; the other way round a fresh avatar would still look locked.
        PersonalInfoMgr.GiveWhatIsEarned();
        PlayerRuntimeData.NewPlayerAvatar?.Clear();
        RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_PlayerAvatar);
        (_pickedPhotoID, _pickedFrameID) = (PersonalInfoMgr.WornPhoto, PersonalInfoMgr.WornFrame);
        (_avatarItems, _frameItems) = (PersonalItem.Avatars(), PersonalItem.Frames());
        OfferSocialPhoto();
        OnShow();
        SwitchToAvatarList();
        ShowList();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, LessonPanel);
    }

    /// <summary>A photo that is still on its way is offered at the next opening.</summary>
    void OfferSocialPhoto()
    {
        if (PersonalInfoMgr.HasSocialPhoto)
            _avatarItems.Insert(0, new(PersonalItem.None, PersonalItem.None, false, Common.PersonalItemType.FbSelf, []));
        else if (PersonalInfoMgr.SocialPhoto is { } address)
            Global.FBPFmanager.DownLoadSinglePlayerPic(address, Global.FBPFmanager.GetLocalPlayFabID(), null);
    }

    // The two lists

    public void SwitchToAvatarList() => BtnAvatar.IsOn = true;

    public void SwitchToFrameList() => BtnFrame.IsOn = true;

    void OnTabChanged(bool isAvatar)
    {
        // Set first, since Items and PickedId, which ShowList reads, both depend on it.
        _isAvatar = isAvatar;
        VoiceManager.PlayTurnOver(true);
        ShowList();
    }

    void ShowList()
    {
        List.InitScrollList(Cell, Items.Count, FillCell, -1);
        RefreshExhibitionItem();
    }

    void FillCell(int index, SceneObject cell)
    {
        if (Items.ElementAtOrDefault(index) is { } item)
            cell.Get<PersonalInfoItem>()!.SetInfo(item, _pickedPhotoID, item.ItemId == PickedId, PhotoItemOnClick);
    }

    public void PhotoItemOnClick(int pickID)
    {
        if (_isAvatar)
            _pickedPhotoID = pickID;
        else
            _pickedFrameID = pickID;
        Refresh();
    }

    void Refresh()
    {
        List.RefreshViewItem();
        RefreshExhibitionItem();
        Tweens.Kill(Preview.Parent!);
        Tweens.Steps(Preview.Parent!, null, (1.08f, 0.08f), (1, 0.14f));
    }

    /// <summary>Scrolls until the entry is seen.</summary>
    public void Nevigate(PersonalItem item)
    {
        var lastLine = (Items.Count - 1) / List.MaxPerLine;
        var line = Items.IndexOf(item) / List.MaxPerLine;
        List.GetScrollRect()!.Position = new(0, 1 - (float)line / Math.Max(1, lastLine));
    }

    // The preview

    public void RefreshExhibitionItem()
    {
        PersonalInfoMgr.Show(Preview, _pickedPhotoID, _pickedFrameID);
        var picked = Picked;
        var isLocked = picked is { IsLocked: true };
        TextOwned.Text = picked is null ? "" : Words.Of(isLocked ? NotOwnedText : OwnedText);
        TellHowOrHowLong(picked);
        // When no source asks for keys, Find gives a default LookSource whose Number is 0, and 0
        // hides the bar.
        ShowProgress(isLocked ? picked!.Sources.Find(source => source.Type == OutputType.Keys).Number : 0);
        CheckBtnOK(isLocked);
    }

    // The way to it, or how long it stays the player's.
    void TellHowOrHowLong(PersonalItem? picked)
    {
        var season = TextAccess.Get<Countdown>()!;
        if (picked is { IsLocked: false, ItemType: Common.PersonalItemType.BattlePassFrame })
        {
            season.Ask(BattlePassActivity.Instance.SecondsLeft, Common.GetActivityRemainTimeTxt);
            return;
        }
        // The countdown writes to this same label, so it has to stop before a fixed text is set,
        // or it would write over it.
        season.Stop();
        TextAccess.Text = picked is null ? "" : picked.IsLocked ? string.Join('\n', picked.Sources.Select(source => source.Advice)) : Words.Of(TermOf(picked));
    }

    static int TermOf(PersonalItem item) =>
        item.IsFrame && item.ItemId == PersonalItem.None ? NoFrameText
        : !item.IsFrame && item.Prop == PersonalItem.None && item.ItemId != PersonalItem.None ? ForEveryoneText
        : ForEverText;

    void ShowProgress(int keysNeeded)
    {
        Progress.Object.Shown = keysNeeded > 0;
        if (keysNeeded == 0)
            return;
        var keys = PlayerRuntimeData.GetAllPlayerKeys();
        // The cast keeps the fraction: 18 of 30 keys give 0.6, where whole numbers would give 0.
        Progress.Value = (float)keys / keysNeeded;
        ProgressTxt.Text = $"{keys}/{keysNeeded}";
    }

    public void CheckBtnOK(bool isLocked)
    {
        // A locked pick keeps the button usable because a tap then leads to its source. Otherwise
        // one pick that differs from what is worn is enough, even in the hidden tab.
        BtnSelect.Usable = isLocked || !IsWorn;
        BtnSelect.Child("Text")!.Get<UIText>()!.ChangeKey(isLocked ? GetText : IsWorn ? WornText : UseText, isNow: true);
    }

    // Buttons

    public void PencilBtnOnClick() => UIManager.OpenPanel(Common.ModifyNameDialog);

    /// <summary>
    /// The pick in the open tab is looked at first: if it is locked, the player is led to its
    /// source. If only the pick in the other tab is locked, PointOut turns to it and nothing is
    /// worn, not even the unlocked one.
    /// </summary>
    public void OkBtnOnclick()
    {
        VoiceManager.PlayTouch(true);
        if (Picked is { IsLocked: true } wanted)
            LeadTo(wanted);
        else if (LockedPick() is { } locked)
            PointOut(locked);
        else
            Wear();
    }

    PersonalItem? LockedPick() =>
        _avatarItems.Find(item => item.ItemId == _pickedPhotoID && item.IsLocked) ?? _frameItems.Find(item => item.ItemId == _pickedFrameID && item.IsLocked);

    void LeadTo(PersonalItem item)
    {
        var panel = item.Sources.Select(source => source.Panel).FirstOrDefault(name => name is not null);
        // Without an event the way leads over the map.
        UIManager.ClosePanel(Common.SettingPanel);
        Close();
        if (panel is not null)
            UIManager.OpenPanel(panel);
    }

    /// <summary>
    /// The tab is switched first because Nevigate looks for the entry in the open list.
    /// </summary>
    void PointOut(PersonalItem locked)
    {
        (locked.IsFrame ? BtnFrame : BtnAvatar).IsOn = true;
        Common.ShowPopErrorText(Words.Of(locked.IsFrame ? LockedFrameText : LockedAvatarText));
        Nevigate(locked);
    }

    void Wear()
    {
        // Each call returns at once when its pick is already worn, so only a changed one is saved.
        PersonalInfoMgr.WearPhoto(_pickedPhotoID);
        PersonalInfoMgr.WearFrame(_pickedFrameID);
        Refresh();
    }
}
