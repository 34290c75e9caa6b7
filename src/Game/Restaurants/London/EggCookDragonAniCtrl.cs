/*
 * Shows the egg animation for the player's ingredient level and hides it again after a fixed time.
 * OnFirstFrame finds the picture and builds the animation name, so PlayCookEggAni does nothing
 * before it has run.
 */
namespace Tobrellan.Game;

/// <summary>An egg is cracked over its pan.</summary>
public class EggCookDragonAniCtrl : Component
{
    const float shownFor = 1.5f;   // seconds

    public int IngredientGameID = 1;
    public Vector2[] EggDBPos = [];   // by level

    public int Level;
    public ProductSpineAnimHandle? EggDB;
    public string AniName = "";

    public override void OnFirstFrame()
    {
        Level = PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, IngredientGameID);
        EggDB = Child("CookEgg")?.Get<ProductSpineAnimHandle>();
        EggDB?.Object.Shown = false;
        AniName = Level + "jidan";
    }

    public void PlayCookEggAni()
    {
        if (EggDB is null)
            return;
        // An older hide would cut this egg short: with eggs at 0 and 1 seconds, the second would
        // vanish at 1.5 instead of 2.5.
        Stop(nameof(DelayHide));
        EggDB.Object.Shown = true;
        // Levels count from 1, so level 3 takes element 2; without exactly three positions the
        // picture stays where it is.
        if (EggDBPos.Length == 3)
            EggDB.Object.LocalPosition = new(EggDBPos[Level - 1], 0);
        EggDB.PlayDrangonAnimation(AniName, 1);
        Run(DelayHide(), nameof(DelayHide));
    }

    public IEnumerator<Wait> DelayHide()
    {
        yield return Wait.Seconds(shownFor);
        EggDB?.Object.Shown = false;
    }
}
