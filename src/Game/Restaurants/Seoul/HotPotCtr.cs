namespace Tobrellan.Game;

/// <summary>A hot pot of the street tent: whatever two or three things are in it, soup is poured over them and cooks them.</summary>
public class HotPotCtr : ServingPot
{
    public void PourSoup()
    {
        if (!PropManager.IsUseCutDownCookTime)
            Child("Pouring")!.Get<DishClip>()!.Play("work", () => { });
        Cook();
    }
}
