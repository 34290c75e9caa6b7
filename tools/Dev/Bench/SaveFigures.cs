using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DremloFile;

namespace Tobrellan.Dev;

/// <summary>What it costs to save a player who has seen the whole world.</summary>
sealed class SaveFigures : IBenchFigure
{
    public IEnumerable<Figure> Measure()
    {
        Assets.Open(Bakery.EnsureReady());
        using var run = Headless.Start();
        CDManager.LoadConfig();
        PlayerRuntimeData.Load(false);
        foreach (var city in CDManager.Data<CityInfoTable>().CityInfo)
        {
            PlayerRuntimeData.PlayerSelectedWorld = city.id;
            PlayerRuntimeData.PlayerKeys(PlayerRuntimeData.CurentCityMaxKey(), false);
            PlayerRuntimeData.UnlockNewWatchMaxLevels(city.id);
            foreach (var restaurant in city.regions)
                PlayerRuntimeData.MakeShopInfoIfNull(restaurant.id);
        }
        run.Frames(1);

        yield return new Figure("a save", Timing.Of(() => DmFileManager.Instance.Write(DmFileManager.SaveFile), calls: 5), "ms", 5);
    }
}
