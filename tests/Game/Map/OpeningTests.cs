using System.Numerics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Tests.Game.Save;

namespace Tobrellan.Tests.Game.Map;

/// <summary>The map of Los Angeles, with a player who has just won the tenth key.</summary>
public class OpeningTests : PlayerTest
{
    const string Scissors = "Building2/BuildingImg/RestaurantUnlock(Clone)/QusetBG/Quset";

    void Enter()
    {
        PlayerRuntimeData.PlayerSelectedWorld = 1;
        Scenes.Replace("City1_LosAngeles");
        Run.Frames(3);
    }

    static void WinTenLevels()
    {
        PlayerRuntimeData.PlayerSelectedWorld = 1;
        PlayerRuntimeData.MakeWorldInfoIfNull(1);
        for (var level = 1; level <= 10; level++)
            PlayerRuntimeData.PlayerLevelInfo(level, 4, IsForce: true);
        PlayerRuntimeData.PlayerKeys(10 - PlayerRuntimeData.PlayerKeys(), true);
        PlayerRuntimeData.ShipShopType(1);
    }

    static CityBuilding Second => MainSceneManager.instance!.GetCityBuilding(2)!;

    static int Prizes => CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(Second.UnlockRewardsBoxID)!
        .Sum(static prize => PropManager.GetPropCount(prize.itemId));

    [Test]
    public void TheTenthKeyOpensTheSecondRestaurantOnceEvenIfThePlayerLeavesDuringTheFireworks()
    {
        WinTenLevels();
        Enter();
        Assert.That(ShipMoveManager.Instance!.IsStart, "the ship sails there first");
        Run.Until(() => World.Find(Scissors) is not null && !ShipMoveManager.Instance.IsStart, 20, "the scissors");
        var before = Prizes;
        Run.Seconds(1);
        Run.Tap(Scissors);
        Run.Seconds(0.5);
        var after = Prizes;
        Assert.That(after, Is.GreaterThan(before));
        Assert.That(PlayerRuntimeData.PlayerMaxLevel(1), Is.EqualTo(20));

        Assert.That(Restart(), Is.True);
        Enter();
        Run.Seconds(1);
        Assert.That(Second.isLock, Is.False);
        Assert.That(World.Find(Scissors), Is.Null);
        Assert.That(Prizes, Is.EqualTo(after));
        Assert.That(MainSceneManager.instance!.levelBtns[11].Islock, Is.False);
        Assert.That(MainSceneManager.instance.levelBtns[12].Islock);
    }

    [Test]
    public void TheOpeningShowsItsPrizesAndEndsAtTheNextLevel()
    {
        WinTenLevels();
        PlayerRuntimeData.ShipShopType(2);
        Enter();
        Run.Seconds(1);
        Run.Tap(Scissors);
        Run.Until(() => World.Find("BuildingRewardPanel")?.Get<Button>()!.Usable == true, 10, "the prizes");
        Run.Tap("BuildingRewardPanel");
        Run.Until(() => UIManager.CheckPanelOpeningByName("LevelSelectPanel"), 15, "the next level");
        Assert.That(PlayerRuntimeData.PlayerSelectedLevel, Is.EqualTo(11));
        Assert.That(Second.isAnimPlaying, Is.False);
        Assert.That(UiInput.Enabled);
    }

    [Test]
    public void WhoLeavesWhileTheShipSailsFindsItMoored()
    {
        WinTenLevels();
        Enter();
        Run.Until(() => ShipMoveManager.Instance!.IsCanMove, 5, "the ship's departure");
        Restart();
        Enter();
        Run.Seconds(0.5);
        var ship = ShipMoveManager.Instance!;
        Assert.That(ship.IsStart, Is.False);
        Assert.That(ship.Ship!.LocalPosition, Is.EqualTo(ship.GetOriginPos(2)));
        Assert.That(World.Find(Scissors), Is.Not.Null);
    }

    [Test]
    public void TheMapFollowsTheFinger()
    {
        Enter();
        Run.Until(() => ShipMoveManager.Instance is { IsStart: false } && !Global.IsCityCameraMoving, 20, "the ship's arrival");
        Run.Seconds(1);
        var before = Camera.Main.Object.Position;
        Run.Drag(new Vector2(1500, 900), new Vector2(900, 900));
        Run.Seconds(0.5);
        Assert.That(Camera.Main.Object.Position.X, Is.GreaterThan(before.X + 1));
    }
}
