using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Makes the button beside it open one of the game's pages.</summary>
public class PageLink : Component
{
    public Common.EWebType Page;

    public override void OnCreate() => Get<Button>()!.Click.Add(() => Common.OpenWebInGame(Page, null));
}
