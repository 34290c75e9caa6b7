namespace Tobrellan.Game;

/// <summary>A boat that makes way for the player's ship.</summary>
public class VeniceShipCtrl : MapDecoration
{
    public SceneObject? AnimTrans1;
    public SceneObject? AnimTrans2;     // its shadow
    public bool IsFadeAnim;
    public List<int> hideShopIds = [];      // not there while the ship lies at one of these
    public List<int> EffectShopIds = [];    // leaves when the ship casts off from one of these
    public float duration = 1;
    SpineAnimCtrl? boat;
    SpineAnimCtrl? shadow;

    public override void OnFirstFrame()
    {
        (boat, shadow) = (Prepare(AnimTrans1), Prepare(AnimTrans2));
        if (hideShopIds.Contains(PlayerRuntimeData.ShipShopType()))
            Object.Shown = false;
        ShipMoveManager.Instance.Live()?.StartMoveEventHandle.Add(MakeWay);
    }

    // Called by its clip
    public void PlayAnim(int index) => boat?.PlaySpineAnim(index, isLoop: true);
    public void PlayShadowAnim(int index) => shadow?.PlaySpineAnim(index, isLoop: true);
    public void SetDuration(float seconds) => duration = seconds;

    SpineAnimCtrl? Prepare(SceneObject? thing)
    {
        var figure = thing is null ? null : FigureOn(thing);
        figure?.SetSkeletonAlpha(IsFadeAnim ? 0 : 1);
        return figure;
    }

    void MakeWay((int Begin, int End) voyage)
    {
        if (!EffectShopIds.Contains(voyage.Begin))
            return;
        duration = 1.5f;
        boat?.DoSkeletonAlpha(0, duration);
        shadow?.DoSkeletonAlpha(0, duration);
        var pictures = new List<SceneSprite>();
        Object.AllBelow(pictures);
        foreach (var picture in pictures)
            picture.FadeTo(0, duration);
        After(1, () => Object.Shown = false);
    }
}
