/*
 * Plays the way through the profile with taps and checks what is worn and shown on the way. The
 * steps depend on their order: what an earlier one earned, picked or opened is what a later one
 * taps. Earn and Click wait a second each, so that panels have time to open or close before the
 * next tap.
 */
namespace Tobrellan.Game;

/// <summary>A player earns an avatar, chooses a frame and a name, and finds them on the settings.</summary>
public sealed class ProfileStage : Stage
{
    const string Profile = "PersonalInfoDialog/BG";
    const int Dog = 9, Lifebuoy = 104051;

    protected override void Play()
    {
        Step("come to the map", () => PlayerStand.EnterMap(Run, Language, 12));
        Step("earn an avatar", () => Earn(keys: 18));
        Step("wear it", () => Click("NewAvatarNoticeDialog/BG/ChangeBtn"));
        Expect("avatar", () => PersonalInfoMgr.WornPhoto, Dog);
        Step("close the notice", () => Click("NewAvatarNoticeDialog/BG/OkBtn"));
        Step("earn a frame", () => Earn(keys: 30));
        Step("leave it for later", () => Click("NewAvatarNoticeDialog/BG/CloseBtn"));
        Step("open the settings", () =>
        {
            UIManager.OpenPanel("SettingPanel");
            Seconds(1);
        });
        Step("open the profile", () => Click("SettingPanel/BG/Own/ProfileBtn"));
        Step("try on a locked avatar", () => Pick(10));
        Step("look at the frames", () => Click($"{Profile}/Tabs/BtnFrame"));
        Step("try on the lifebuoy", () => Pick(1));
        // The avatar tried on before is still locked, so this tap only turns back to the avatars.
        // The next check therefore finds the dog and the plain frame still worn.
        Step("confirm both", () => Click($"{Profile}/BtnSelect"));
        Expect("worn", () => (PersonalInfoMgr.WornPhoto, PersonalInfoMgr.WornFrame), (Dog, PersonalItem.None));
        Step("take an own avatar", () =>
        {
            // Takes an id, not a place in the list. The refused confirmation left the avatar tab
            // open, so 3 counts as a photo, and the lifebuoy picked earlier is worn along with it.
            Get<PersonalInfoDialog>().PhotoItemOnClick(3);
            Click($"{Profile}/BtnSelect");
        });
        Expect("worn", () => (PersonalInfoMgr.WornPhoto, PersonalInfoMgr.WornFrame), (3, Lifebuoy));
        Step("type a name", () =>
        {
            Click($"{Profile}/NameBtn");
            Run.Type(" Chef  <b>Mo😀 ");
        });
        Step("confirm it", () => Click("ModifyNameDialog/BG/EnterBtn"));
        Step("back to the settings", () => Click($"{Profile}/CloseBtn"));
        // The outer and doubled spaces, the angle brackets and the emoji are gone from what was
        // typed.
        Expect("name", () => Get<SettingPanel>().NameTxt.Text, "Chef bMo");
        Step("buy a ticket of the season", () =>
        {
            SeasonStand.Begin(108);
            Until(() => BattlePassActivity.Instance.isInited);
            PlayerRuntimeData.BuyBattlePassGoldenTicks();
        });
        Step("try on its frame", () =>
        {
            Click("SettingPanel/BG/Own/ProfileBtn");
            Click($"{Profile}/Tabs/BtnFrame");
            // The season's frame now stands at place 1, where the lifebuoy was before.
            Pick(1);
        });
        Expect("it lasts as long as the season", () => Get<PersonalInfoDialog>().TextAccess.Text == CommonDefine.Common.GetActivityRemainTimeTxt((int)BattlePassActivity.Instance.SecondsLeft()), true);
    }

    void Earn(int keys)
    {
        PlayerRuntimeData.PlayerKeys(keys, false);
        // The notice has to be queued before the next call can open it.
        PersonalInfoMgr.Instance.CheckAutoShowNewAvatar();
        MultiPanelCtrl.Instance.CheckAutoOpenPanel();
        Seconds(1);
    }

    void Pick(int place) => Click($"{Profile}/Well/List/Content/{place}");

    void Click(string path)
    {
        Tap(path);
        Seconds(1);
    }
}
