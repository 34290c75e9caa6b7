namespace Tobrellan.Game;

/// <summary>One way to reach the player's account. Its routines run on the component that it is given.</summary>
public abstract class LoginProvider(Component scriptObject)
{
    protected readonly Component _scriptObject = scriptObject;
    protected readonly LoginPlayFabDelegate _loginPlayFabDelegate = new(scriptObject);

    /// <summary>It has signed in or linked in this run. Signing out does not take that back.</summary>
    public bool IsLoggedIn { get; protected set; }

    /// <summary>It has a proof to show.</summary>
    public abstract bool IsPlatformAuthrorized { get; }

    /// <summary>Gets a proof, from the player if need be, and signs in with it.</summary>
    public virtual IEnumerator<Wait> LoginPlatform() => LoginPlayFab();

    /// <summary>Signs in with the proof that it has.</summary>
    public abstract IEnumerator<Wait> LoginPlayFab();

    public virtual void LogOut() { }

    protected Wait Through(IEnumerator<Wait> steps) => Wait.For(_scriptObject.Run(steps));
}
