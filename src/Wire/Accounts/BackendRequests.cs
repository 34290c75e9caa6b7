namespace Tobrellan.Services;

// What the game asks of the accounts' backend. Each travels as JSON to the address of its operation.

/// <summary>The proof is the device's id, or the token that another sign-in has handed out.</summary>
public sealed record BackendLoginRequest(string TitleId, string Proof, bool CreateAccount = false);

/// <summary>Forcing takes the identity away from another account that holds it.</summary>
public sealed record BackendLinkRequest(string Proof, bool ForceLink);

/// <summary>A name, a picture's address or a push token.</summary>
public sealed record BackendValueRequest(string Value);

public sealed record BackendFilesRequest(BackendEntity Entity, List<string> FileNames);

/// <summary>For what needs nothing but the session, and for answers that tell nothing but success.</summary>
public sealed record BackendNothing;
