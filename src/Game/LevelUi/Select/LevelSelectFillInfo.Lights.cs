/*
 * Shows how far the player is through the three parts of a level and what the remaining parts
 * give. InitLevelTypeProgress sets up each light, and those with a key or ticket start a delayed
 * Shine. ActiveAni repeats the shining later from the lights kept in lightObjs, without working
 * out the prizes again. Rest is the pose each shine starts from.
 */
namespace Tobrellan.Game;

// Three lights on a bar: the stars that are won, and the key, ticket or diamonds that the others give.
public partial class LevelSelectFillInfo
{
    const int Lights = 3;

    public List<Image> lightObjs = [];

    public void InitLevelTypeProgress()
    {
        // Ends shines still waiting from before, which would otherwise light up in the middle of
        // the new round.
        StopAll();
        var prizes = 0;
        for (var part = 1; part <= Lights; part++)
        {
            var light = Child($"LevelType/Normal/LevelLight_{part}")!.Get<Image>()!;
            lightObjs.Add(light);
            Rest(light);
            // Only lights with a prize take a turn: if the first has none, the second shines after
            // 1.5 seconds and the third after 2.
            if (ShowLight(light, part))
                Run(Shine(light, ++prizes));
        }
        // Parts 1, 2 and 3 fill the bar to 0, 0.5 and 1.
        if (levelSelectProgressBgImg?.Child("progressfg")?.Get<Image>() is { } bar)
            bar.Fill = (CurLevelInfo!.subLvl - 1) * 0.5f;
    }

    /// <summary>True when a key or ticket lies on it.</summary>
    bool ShowLight(Image light, int part)
    {
        // The current part is not won yet: with subLvl 2 only the first light has its star.
        var (city, level, isWon) = (CurLevelInfo!.cityId, CurLevelInfo.lvl, part < CurLevelInfo.subLvl);
        light.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/CommonPanel/Texture/LevelSelect/Common/star{(isWon ? 1 : 2)}.png");
        if (light.Child("Award2") is { } diamonds)
        {
            diamonds.Shown = !isWon;
            // A part without level data or rewards counts as 0 diamonds, which hides them all.
            var count = PlayerRuntimeData.GetLevelInfoFromCityLevel(city, level, part)?.rewards?.diamond ?? 0;
            for (var i = 0; i < diamonds.Count; i++)
                diamonds[i].Shown = i < count;
        }
        var isKey = Levels.GetRewardGoldenCard(city, level, part) >= 1;
        var prize = light.Child("keyTicket")!;
        // A won part hides its prize. Where a part gives both, the key's picture is used, not the
        // ticket's.
        prize.Shown = !isWon && (isKey || Levels.GetRewardStar(city, level, part) >= 1);
        prize.Get<Image>()!.Sprite = LevelIcons.Load(isKey ? "Common/key" : "Common/ticket");
        light.Child("TkLight")!.Get<Image>()!.Sprite = LevelIcons.Load(isKey ? "Common/KeyLight" : "Common/TicketLight");
        return prize.Shown;
    }

    /// <summary>The panel is seen again: its prizes shine one after the other.</summary>
    public void ActiveAni()
    {
        StopAll();
        for (var i = 0; i < lightObjs.Count; i++)
        {
            // Here the turn is the light's place, so a prize on the third light waits 2.5 seconds
            // even if it is the only one.
            if (lightObjs[i].Child("keyTicket")!.Shown)
                Run(Shine(lightObjs[i], i + 1));
        }
    }

    static IEnumerator<Wait> Shine(Image light, int turn)
    {
        yield return Wait.Seconds((turn * 0.5) + 1);
        light.Child("TkLight")!.Shown = true;
        light.Get<ClipPlayer>()!.Play("shine");
    }

    static void Rest(Image light)
    {
        // The clip is stopped first, as it could otherwise overwrite the pose set below.
        light.Get<ClipPlayer>()!.Stop();
        var (prize, glow) = (light.Child("keyTicket")!, light.Child("TkLight")!);
        (prize.LocalScale, prize.LocalAngles) = (new(0.4f), Vector3.Zero);
        (glow.LocalScale, glow.Shown) = (Vector3.Zero, false);
    }
}
