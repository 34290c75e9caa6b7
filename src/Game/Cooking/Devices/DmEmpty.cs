namespace Tobrellan.Game;

/// <summary>An empty vessel that matches the level of what belongs in it.</summary>
public partial class DmEmpty : Component
{
    public int IngredientGameID;
    public Sprite?[] NormalSprites = [];
    public int IngredientLevel;

    public override void OnFirstFrame()
    {
        IngredientLevel = PlayerRuntimeData.PlayerIngredientLevel(PlayerRuntimeData.LevelRegion, IngredientGameID);
        if (IngredientLevel >= 1 && IngredientLevel <= NormalSprites.Length && Get<SceneSprite>() is { } picture)
            picture.Sprite = NormalSprites[IngredientLevel - 1];
        Object.Angles = Vector3.Zero;
    }
}
