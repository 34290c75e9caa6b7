/*
 * Plays two devices in turn against one services folder and checks which save survives when both
 * belong to the same friend. Disk keeps a device's files in memory, ChangeDevice starts a new game
 * from such a copy or from nothing, and BackUp sends the current save to the cloud. SignInOnBoth
 * leads to the dialog in which the player chooses a save; Keep makes the choice and GoOn confirms
 * the notice after it. The last two tests skip the dialog and put an older copy in the place of
 * the current save directly.
 */
using System.Text.Json;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloCooking.Activity.InviteFriends;
using Tobrellan.Game.DremloFile;
using Tobrellan.Game.TobrellanApi.Common.Utilities;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Net;

/// <summary>Two games with a folder each, and one folder for the services.</summary>
public class CloudSaveTests : SocialTest
{
    const string Dialog = "GameProgressReplaceDialog";
    /// <summary>
    /// Three stars for each finished level: 7 levels give 21 and 2 levels give 6, matching the
    /// levels that the dialog shows. The sum therefore tells whose save is in use.
    /// </summary>
    const int FirstStars = 21, SecondStars = 6;

    DirectoryInfo shared = null!;

    static ReplaceProgressDialog Saves => UIManager.GetExistencePanelByName<ReplaceProgressDialog>(Dialog)!;

    /// <summary>
    /// The path contains the account's id, so it can be read only after a sign-in and follows the
    /// account of the current game.
    /// </summary>
    string CloudFile => Path.Combine(shared.FullName, Social.GetLocalPlayFabID()!, "SaveData.file");

    [SetUp]
    public void ShareServices()
    {
        shared = Directory.CreateTempSubdirectory("tobrellan-backend-");
        Settings.Override("servicesFolder", shared.FullName);
    }

    [TearDown]
    public void RemoveServices() => shared.Delete(recursive: true);

    /// <summary>
    /// The whole content is read into memory, because the files must outlast the game they come
    /// from.
    /// </summary>
    static Dictionary<string, byte[]> Disk() =>
        Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(Files.Data, file), File.ReadAllBytes);

    void ChangeDevice(Dictionary<string, byte[]> disk)
    {
        // The new device's clock runs five minutes ahead of the last one, so its saves carry later
        // times.
        Run = Headless.Start(utc: Clock.DeviceUtc.AddMinutes(5));
        // A new game starts without the override, so it has to be set again for each device.
        Settings.Override("servicesFolder", shared.FullName);
        foreach (var (file, bytes) in disk)
            Files.Write(file, bytes);
        // The preferences were read before these files were written, so they are read once more.
        Prefs.Reload();
    }

    void BackUp()
    {
        Global.Instance.TryUploadSave();
        Run.Seconds(1);
    }

    /// <summary>Gives the first device's folder, and leaves the second one before its choice.</summary>
    Dictionary<string, byte[]> SignInOnBoth()
    {
        ArriveAmongFriends(reached: 8);
        BackUp();
        // The copy is taken after the backup and before the change, while the first device's
        // folder is still the current one.
        var first = Disk();
        ChangeDevice([]);
        ArriveAmongFriends(reached: 3);
        Assert.That((Saves.Cloud.Level.Text, Saves.Device.Level.Text), Is.EqualTo(("7", "2")));
        return first;
    }

    void Keep(string button)
    {
        // Either button leads to a warning first, and only its confirmation makes the choice.
        Press(Dialog, "BG/InnerBG/" + button);
        Run.Seconds(0.5);
        Press(Dialog, "BG/Warnning/Plate/ConfirmBtn");
        Run.Seconds(1);
    }

    void GoOn()
    {
        // Apart from Keep, because this notice comes only if the choice went through; a failed
        // upload shows another panel.
        Press(Dialog, "BG/Notice/Plate/ConfirmBtn");
        Run.Seconds(5);
    }

    [TestCase(true, 1)]
    [TestCase(false, 0)]
    public void WhoInstallsByAnInvitationIsTheSendersGuestAfterHisFirstWin(bool isDeferred, int guests)
    {
        Arrive();
        // The link is the last word of the invitation text, and the address for the installed game
        // is one of its parameters.
        var link = LinkUtils.ExtractDeepLinkQueryParameter(InviteFriendsMgr.InstallLink.Split(' ')[^1], "_android_dl");
        var first = Disk();
        ChangeDevice([]);
        Attribution.InstallLink = new(link, "", isDeferred);
        PlayerStand.Start(Run);
        Dev.Level.EnterPrepared(Run, 10010011);
        // The invitation counts after a first win, so a level is really played here.
        new Dev.LevelBot(Run, 1, 1).Play();
        Run.Seconds(5);

        ChangeDevice(first);
        PlayerStand.ReachTitle(Run);
        // The answer is not awaited but given a second to arrive, since the game has to keep
        // running meanwhile.
        _ = InviteFriendsMgr.Instance.UpdateInviteFriendInfo();
        Run.Seconds(1);
        Assert.That(InviteFriendsMgr.Slots.Count(slot => slot.UserId is not null), Is.EqualTo(guests));
    }

    [Test]
    public void ASecondGameIsOfferedTheFirstOnesSaveAndGoesOnWithIt()
    {
        SignInOnBoth();
        // Esc must not count as a choice: Keep needs to find the dialog still open.
        Run.Key(Key.Escape);
        Keep("serverBtn");
        GoOn();
        Assert.That(PlayerRuntimeData.PlayerGetTotalStars(), Is.EqualTo(FirstStars));
        Assert.That(MapIsFree);

        BackUp();
        // Once the save is taken over and sent back, cloud and device agree and nothing is left to
        // ask.
        Assert.That(Global.Instance.GetNeedReplaceSaveData(), Is.False);
        Assert.That(File.ReadAllText(CloudFile), Does.Contain(PlayerRuntimeData.GetLocalSaveTimeStamp()));
    }

    [Test]
    public void WhenTheSecondGameKeepsItsOwnTheFirstIsAskedAtItsNextStart()
    {
        var first = SignInOnBoth();
        Keep("localBtn");
        GoOn();
        Assert.That(MapIsFree);

        // The first device returns with the files it had before the second one replaced the cloud
        // save, so it has to be asked in its turn.
        ChangeDevice(first);
        GameStart.Run();
        Keep("serverBtn");
        GoOn();
        Assert.That((Scenes.Active.Name, PlayerRuntimeData.PlayerGetTotalStars()), Is.EqualTo((PlayerStand.Map, SecondStars)));
    }

    [Test]
    public void AnUploadThatFailsLosesNeitherSaveAndTheChoiceComesAgain()
    {
        SignInOnBoth();
        var cloud = File.ReadAllText(CloudFile);
        // A single transfer fails, so the same choice can succeed later in the test.
        Faults.Set("/transfer/", NetFault.Error, times: 1);
        Keep("localBtn");
        Press("NetOffLineDialog", "BG/CloseBtn");
        Run.Seconds(2);
        Assert.That(MapIsFree && UserLogin.Instance.IsFacebookAvailable);
        // The cloud file is unchanged to the letter and the device still has its own stars.
        Assert.That((File.ReadAllText(CloudFile), PlayerRuntimeData.PlayerGetTotalStars()), Is.EqualTo((cloud, SecondStars)));

        EnterMap();
        Keep("localBtn");
        Assert.That(Saves.mNotice.Shown);
    }

    [TestCase(" ")]
    [TestCase("{}")]
    [TestCase("<html>")]
    public void ACloudFileThatIsNoSaveIsNeitherOfferedNorWrittenOver(string text)
    {
        // The start signs in, which the path of the cloud file needs.
        PlayerStand.Start(Run);
        File.WriteAllText(CloudFile, text);
        BackUp();
        // Text that cannot be read as a save must stay as it is, since a backup would otherwise
        // replace something unknown.
        Assert.That((Global.Instance.GetNeedReplaceSaveData(), File.ReadAllText(CloudFile)), Is.EqualTo((false, text)));
    }

    [Test]
    public void BackupsThatOverlapAreNotTakenForAnotherDevice()
    {
        PlayerStand.Start(Run);
        // The pauses grow from 1 to 29 frames, so that uploads begin at many different points of
        // the ones before them.
        for (var frames = 1; frames < 30; frames++)
        {
            Global.Instance.TryUploadSave();
            Run.Frames(frames);
        }
        Run.Seconds(1);
        Assert.That(Global.Instance.GetNeedReplaceSaveData(), Is.False);
    }

    [Test]
    public void WhoTakesAnOldCopyReadsWhatItStillOwed()
    {
        var tasks = DailyTaskManager.Instance;
        PlayerStand.EnterMap(Run, "en", 25);
        PlayerRuntimeData.SaveDataRef!.DailyTasks = new() { Ids = [181, 351, 191] };
        tasks.Load();
        tasks.CheckDailyTask(EDailyTaskType.EDTT_OfferDish, 500);
        // The copy holds the unfinished state of the tasks. The gift on the next line is told only
        // afterwards, so it belongs to the game that is given up.
        PlayerRuntimeData.ServerData = PlayerRuntimeData.SaveDataRef.Clone();
        LateGifts.Tell(DailyRewardPanel.Owes.From, [new((int)EProp.EP_PropDiamonds, 5)]);   // won in the other one
        Run.Travel(TimeSpan.FromDays(1));
        PlayerRuntimeData.ReplaceServerDataToLocal(isForceOverride: true);
        // After a day the old copy owes the reward of its tasks, and only that may be announced;
        // the gift of the replaced game must be gone.
        Assert.That(Prefs.Text("UnseenGifts"), Does.StartWith($"{DailyTaskManager.Owes.From} ").And.Not.Contains($"{DailyRewardPanel.Owes.From}"));
    }

    [Test]
    public void DiamondsOfAnOldCopyDoNotCountForTheFestivalOfTheOtherOne()
    {
        const int Diamonds = 10002, Videos = 10003;
        var festival = ActivityTaskManager.Instance;
        PlayerStand.EnterMap(Run, "en", 25);
        HallStand.BeginFestival(0, 12);
        HaveTask(Videos, 1);
        var goals = PlayerRuntimeData.sLocalActMag;
        // Progress can be added only once the day's goal exists, and it begins while the game
        // runs.
        Run.Until(() => goals.GetActivityIDFromType(ELocalActType.ELAT_DayAct) != 0, 10, "the day's goal");
        goals.UpdateActivityProgress(LocalActivityManager.activityDayRewardID, 10, true);
        // Writing the save to text and reading it back gives a copy that later changes to the
        // current one cannot reach.
        PlayerRuntimeData.ServerData = JsonSerializer.Deserialize(JsonSerializer.Serialize(PlayerRuntimeData.SaveDataRef!, SaveJson.WithNulls.TableItem), SaveJson.WithNulls.TableItem);
        // From here the current game has the diamond task, while the copy still has the one for
        // videos.
        HaveTask(Diamonds, 0);
        Run.Travel(TimeSpan.FromDays(1));
        PlayerRuntimeData.ReplaceServerDataToLocal(isForceOverride: true);
        // The day's goal in the copy pays out after the change of day, and those diamonds must not
        // touch the other game's task: only the copy's own task remains.
        Assert.That(PlayerRuntimeData.GetActivityTaskInfo()!.ids, Is.EqualTo(new[] { Videos }));

        void HaveTask(int id, int progress)
        {
            // Clears whatever was loaded first, so that exactly one task is left in the save.
            festival.Load();
            festival.ClearData();
            festival.AddActivityTaskDatas(new(id, progress, 0));
            festival.Save();
        }
    }
}
