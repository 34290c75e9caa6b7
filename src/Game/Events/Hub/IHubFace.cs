namespace Tobrellan.Game;

/// <summary>What a button of the hub shows besides its emblem and its time. It is asked whenever the hub looks at the event.</summary>
interface IHubFace
{
    void RefreshUI();
}
