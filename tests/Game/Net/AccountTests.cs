/*
 * Signs in, links identities and stores files against a backend whose data lies in one temporary
 * folder. StartNewDevice starts a game with its own data but points its services to that folder,
 * so calling it twice in a test gives two devices with common accounts. Backend calls are
 * coroutines: Finish runs one to its end, and Ask wraps Finish to return the result and error that
 * the callback received. The session is shared state, and each successful sign-in replaces it, so
 * later calls act for the account that signed in last.
 */
using System.Text;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;
using Tobrellan.Tests.Engine;
using static Tobrellan.Game.PlayFabAPICoroutines;

namespace Tobrellan.Tests.Game.Net;

/// <summary>Several devices, each with a folder of its own, and one backend for all of them.</summary>
public class AccountTests : EngineTest
{
    DirectoryInfo shared = null!;
    Headless run = null!;
    /// <summary>
    /// Collects the text of each log entry during a test, to be searched for values that must not
    /// be written there.
    /// </summary>
    string log = "";

    /// <summary>
    /// Only valid after a sign-in has succeeded; before that there is no session to read.
    /// </summary>
    static BackendLoginResult Session => BackendClient.Session!;

    [SetUp]
    public void MakeBackend()
    {
        Bakery.EnsureReady();
        shared = Directory.CreateTempSubdirectory("tobrellan-backend-");
        Log.Written += Keep;
    }

    [TearDown]
    public void RemoveBackend()
    {
        // The handler has to go, or later tests would still write into this one's log.
        Log.Written -= Keep;
        // The game ends before the folder is deleted, since it may still be using files there.
        run.Dispose();
        shared.Delete(recursive: true);
    }

    void Keep(LogEntry entry) => log += entry.Text + "\n";

    void StartNewDevice(Action? before = null)
    {
        run = Headless.Start();
        // The folder is set before the game starts, because the start already signs in. The action
        // given as before also runs ahead of it, to let a test disturb that first sign-in.
        Settings.Override("servicesFolder", shared.FullName);
        before?.Invoke();
        GameStart.Run();
        run.Until(() => Global.GameInitialized, 30, "the title");
    }

    void Finish(IEnumerator<Wait> call)
    {
        var routine = UserLogin.Instance.Run(call);
        // The coroutine advances only while the game runs, so the frames are played here until it
        // ends; an answer that does not come within 20 seconds fails the test.
        run.Until(() => routine.HasEnded, 20, "the backend's answer");
    }

    (T? Result, BackendError? Error) Ask<T>(Func<Action<T?, BackendError?>, IEnumerator<Wait>> call)
    {
        (T?, BackendError?) answer = default;
        // If the callback is not called, both halves of the answer stay null, so a test should
        // check the half it expects.
        Finish(call((result, error) => answer = (result, error)));
        return answer;
    }

    (BackendLoginResult? Result, BackendError? Error) SignInSocially(string token) =>
        Ask<BackendLoginResult>(done => PlayFabAPICoroutines.LoginWithFacebook(new(BackendClient.TitleId, token), done));

    [Test]
    public void TheFirstStartMakesAnAccountThatTheDeviceFindsAgain()
    {
        StartNewDevice();
        var first = Session;
        Assert.That(UserLogin.Instance.NewlyCreated);
        Assert.That(PlayerRuntimeData.GetPrePlayFabID(), Is.EqualTo(first.PlayFabId));
        // The account is dated by the game's own clock. Thirty seconds is also the longest time
        // that StartNewDevice waits for the title.
        Assert.That(DateText.Read(PlayerRuntimeData.SaveDataRef!.CreateTime), Is.EqualTo(Headless.FirstDay).Within(TimeSpan.FromSeconds(30)));

        Finish(UpdateUserTitleDisplayName("Maya"));
        // A second login from the same device must find the account again; the name given in
        // between shows that it is the same record.
        Finish(UserLogin.Instance.Login());
        Assert.That(UserLogin.Instance.NewlyCreated, Is.False);
        Assert.That((Session.PlayFabId, Session.Profile!.DisplayName), Is.EqualTo((first.PlayFabId, "Maya")));

        var stored = File.ReadAllText(Path.Combine(shared.FullName, "accounts.json"));
        // Neither the session ticket nor the device id may appear in plain text, whether in the
        // log or in the stored accounts.
        Assert.That(log + stored, Does.Not.Contain(first.SessionTicket).And.Not.Contain(Platform.DeviceId));
    }

    [TestCase("offline")]
    [TestCase("broken")]
    public void WithoutTheBackendTheGameStartsAndSignsInOnTheWayToAKitchen(string trouble)
    {
        StartNewDevice(() =>
        {
            // Offline means no network at all, while the fault lets the network stand and makes
            // only the account calls fail.
            if (trouble == "offline")
                Platform.Reach = Reach.None;
            else
                Faults.Set("accounts.", NetFault.Error);
        });
        Assert.That(UserLogin.Instance.IsPlayFabLoggedIn, Is.False);
        Assert.That(UserLogin.Instance.LoginResult, Is.Null);

        Platform.Reach = Reach.Local;
        Faults.Clear();
        // No login is called after the network returns; going to the kitchen has to bring it
        // about.
        Global.JumpSceneAsync("GameScene1", false);
        run.Seconds(1);
        Assert.That(PlayerRuntimeData.GetPrePlayFabID(), Is.EqualTo(Session.PlayFabId));
    }

    [Test]
    public void ALinkedIdentityLeadsToItsAccountFromAnotherDeviceUntilItIsMoved()
    {
        StartNewDevice();
        var first = Session.PlayFabId;
        // A token that nobody has linked is refused and makes no account.
        Assert.That(SignInSocially("maya's token").Error?.Code, Is.EqualTo(BackendError.AccountNotFound));
        Finish(LinkFacebook("maya's token", null));
        Finish(UserLogin.Instance.Login());
        Assert.That(UserLogin.Instance.HasLinkedFacebookAccount);

        StartNewDevice();
        var second = Session.PlayFabId;
        Assert.That(second, Is.Not.EqualTo(first));
        Assert.That(SignInSocially("maya's token").Result?.PlayFabId, Is.EqualTo(first));

        // The social sign-in above switched the session to the first account. The device signs in
        // again here, or the link would go back to that account instead of the second.
        Finish(UserLogin.Instance.LoginDevice(null));
        Finish(LinkFacebook("maya's token", null));
        // Linking a token that is already in use moves it, so it now leads to the second account
        // only.
        Assert.That(SignInSocially("maya's token").Result?.PlayFabId, Is.EqualTo(second));
        Finish(UnlinkFacebook(null));
        Assert.That(SignInSocially("maya's token").Error?.Code, Is.EqualTo(BackendError.AccountNotFound));
    }

    [Test]
    public void AFileCountsOnlyOnceItIsFinalized()
    {
        StartNewDevice();
        var (id, type) = Session.Entity;
        (BackendFiles? Result, BackendError? Error) Initiate() => Ask<BackendFiles>(done => InitiateFileUploads("Notes", id, type, done));
        // Starts an upload and sends the bytes but leaves it unfinished, so that each test step
        // can finalize or abort it. A refused start has no result and fails here.
        void Send(string text) => Finish(SimplePutCall(Initiate().Result!.Addresses["Notes"], Encoding.UTF8.GetBytes(text), null));

        Send("first");
        Assert.That(Fetch("Notes"), Is.Null);
        Finish(FinalizeFileUpload("Notes", id, type, null));
        Assert.That(Fetch("Notes"), Is.EqualTo("first"));

        Send("second");
        // One unfinished upload blocks the next for the same file, until it is finalized or
        // aborted.
        Assert.That(Initiate().Error?.Code, Is.EqualTo(BackendError.FileOperationPending));
        Finish(AbortFileUploads("Notes", id, type));
        // After the abort there is nothing left to finalize: the first text remains, and a new
        // upload may begin.
        Assert.That(Ask<BackendNothing>(done => FinalizeFileUpload("Notes", id, type, done)).Error, Is.Not.Null);
        Assert.That(Fetch("Notes"), Is.EqualTo("first"));
        Assert.That(Initiate().Error, Is.Null);
    }

    string? Fetch(string name)
    {
        BackendFiles? files = null;
        Finish(GetFiles(list => files = list));
        // Null means that the file is not listed for the account, which is how an upload that was
        // not finalized looks from outside.
        if (!files!.Addresses.TryGetValue(name, out var address))
            return null;
        string? text = null;
        Web.Send(new WebRequest(address), answer => text = answer.Text);
        run.Until(() => text is not null);
        return text;
    }

    /// <summary>
    /// The first case names another account as owner, the second stays with its own but uses a name
    /// that leads out of its folder; the error codes tell them apart.
    /// </summary>
    [TestCase("SaveData", "somebody else", BackendError.NotAllowed)]
    [TestCase("../accounts", null, BackendError.BadRequest)]
    public void FilesOutsideTheOwnAccountAreRefused(string name, string? owner, int code)
    {
        StartNewDevice();
        Assert.That(Ask<BackendFiles>(done => InitiateFileUploads(name, owner ?? Session.Entity.Id, Session.Entity.Type, done)).Error?.Code, Is.EqualTo(code));
    }

    [Test]
    public void WhoDeclinedAPermissionIsToldWhyAndMayLeaveIt()
    {
        StartNewDevice();
        Prefs.Set(UserLogin.PermissionsPrefs, -1);
        // Started without Finish, because the sign-in must stay waiting while the dialog is open.
        // The callback fails the test if anybody gets signed in after all.
        var signingIn = UserLogin.Instance.Run(UserLogin.Instance.LoginFacebookCoroutine(() => Assert.Fail("nobody signed in")));
        run.Seconds(1);
        Assert.That(UIManager.CheckPanelOpeningByName("GeneralPopUpDialog"));
        Assert.That(signingIn.HasEnded, Is.False);
        run.Key(Key.Escape);
        run.Seconds(1);
        Assert.That(signingIn.HasEnded);
    }
}
