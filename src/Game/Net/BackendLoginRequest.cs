namespace Tobrellan.Game;

/// <summary>Who signs in to the accounts' backend: the device's id, or what another sign-in has handed out.</summary>
public sealed record BackendLoginRequest(string Proof, bool CreateAccount = false);
