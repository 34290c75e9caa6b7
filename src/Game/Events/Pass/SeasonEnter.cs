namespace Tobrellan.Game;

/// <summary>Puts the season's own picture on a button of the hub, in the place of the usual one.</summary>
public abstract class SeasonEnter : Component
{
    public SceneObject? spaObj;

    protected static BattlePassActivity Pass => BattlePassActivity.Instance;

    protected abstract string[] Templates { get; }

    public override void OnShow()
    {
        if (spaObj.Live() is not null || Pass.GetActivityType() == BattlePassActivity.ActivityType.Normal)
            return;
        if (Array.Find(Templates, AssetsManager.CheckAssetExist) is not { } template)
            return;
        var button = Get<HubButton>()!;
        spaObj = AssetsManager.LoadInstance(template, button.SpaNode);
        button.Emblem.Object.Shown = spaObj is null;
    }
}
