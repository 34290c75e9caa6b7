/*
 * Plays the effects of a changed skin and the glow or squash of a preview. ReplaceSkin calls
 * CheckReplaceAnim once the new look is drawn; PlaySelectAnima begins a preview and
 * StopSelectAnima ends it. mIsAnimationing keeps a second touch from starting another animation
 * over a running one.
 */
namespace Tobrellan.Game;

// What moves when a skin is worn, tried on or changed.
public partial class YachtItem
{
    const int Glows = 1, Squashes = 2;
    const double EffectSeconds = 3, WorkSeconds = 1.5;

    public bool mIsAnimationing;
    public List<Particles> replaceSkinPS = [];

    /// <summary>The middle of its picture, from its foot.</summary>
    public Vector2 Middle;

    /// <summary>Its lights, water and sparkle.</summary>
    public void CheckItemAnim(int skinId)
    {
        // The life component searches by picture, so a lamp passes its flower's number; the faucet
        // gets the plain skin number.
        Get<YachtItemLife>()?.Show(PictureOf(skinId));
        Get<BathRoomFaucetAni>()?.SetLevel(skinId);
    }

    // A change

    public void CheckReplaceAnim(int itemId, int skinId)
    {
        var room = Table.GetRoomID(itemId);
        switch (ItemName)
        {
            case "floor" or "floorA" or "floorB":
                // The rest of the name after "floor" is kept: "floorA" in room 3 loads floorPS_3A,
                // plain "floor" loads floorPS_3.
                PlayEffect($"Assets/HomeRes{room}/Prefabs/floorPS_{room}{ItemName["floor".Length..]}.prefab");
                break;
            case "CleanDeck" or "CleanDeck2":
                PlayEffect("Assets/Home/HomeRes9/Prefab/clear_ps.prefab");
                break;
            case not "wall" when Table.GetAnimType(itemId) == Squashes:
                HomeSceneManager.instance.Live()?.PlayReplaceSkinAnim(Object);
                break;
        }
        // Stands outside the switch, so an item can play this effect besides the one chosen above.
        if (Table.GetShowEffect(itemId) == 1)
            PlayEffect($"Assets/Home/HomeRes{room}/Prefab/ReplaceEffects/{itemId}.prefab");
    }

    void PlayEffect(string template)
    {
        if (AssetsManager.LoadInstance(template, Object) is not { } effect)
            return;
        effect.LocalPosition = new Vector3(Middle, 0);
        // The list holds the particles of the latest effect only; an earlier effect still plays on
        // until its own timer destroys it.
        replaceSkinPS.Clear();
        effect.AllBelow(replaceSkinPS);
        After(EffectSeconds, effect.Destroy);
        VoiceManager.PlayFurnitureReplace(true);
    }

    /// <summary>Dust hides the item while somebody works on it.</summary>
    public void PlayUnLockAnimation()
    {
        mSpriteRenderer.Enabled = false;
        PlayEffect("Assets/Home/HomeRes9/Prefab/clear_ps.prefab");
        // The picture returns after 1.5 seconds, while the dust object lives for 3, so the change
        // happens behind it.
        After(WorkSeconds, () => mSpriteRenderer.Enabled = true);
    }

    // Trying on

    public void PlaySelectAnima(int skinId)
    {
        // Each touch draws the skin, even while an animation runs; only the animation is not begun
        // anew.
        ShowLook(skinId);
        if (mIsAnimationing)
            return;
        mIsAnimationing = true;
        if (Table.GetAnimType(ID) == Glows)
            Run(ItemHighLight(ItemGlow.Seconds), nameof(ItemHighLight));
        else if (Table.GetAnimType(ID) == Squashes)
            Squash();
    }

    /// <summary>
    /// The flag is freed after three steps, at 0.6 seconds, so a new touch can squash again while
    /// the last step settles.
    /// </summary>
    void Squash() => Tweens.Line(Object)
        .Then(Object.ScaleTo(new Vector3(0.96f, 1.04f, 1), 0.2))
        .Then(Object.ScaleTo(new Vector3(1, 0.96f, 1), 0.2))
        .Then(Object.ScaleTo(new Vector3(1.02f, 1, 1), 0.2))
        .Do(() => mIsAnimationing = false)
        .Then(Object.ScaleTo(1, 0.2));

    public void StopSelectAnima(bool isCancel)
    {
        if (isCancel)
            ShowLook(mSourceSkin);
        // A killed squash stops halfway and never reaches its own reset, so the scale and the flag
        // are put right here.
        Tweens.Kill(Object);
        Object.LocalScale = Vector3.One;
        mIsAnimationing = false;
        // The name must match the one given to Run in PlaySelectAnima.
        Stop(nameof(ItemHighLight));
        ResetItemHighLight();
    }

    public IEnumerator<Wait> ItemHighLight(float duration) => ItemGlow.On(mSpriteRenderer, duration);

    public void ResetItemHighLight() => mSpriteRenderer.Effect = null;
}
