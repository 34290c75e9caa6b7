/*
 * Renders a restaurant in several headless runs and puts the results into one PNG. Save collects
 * four views, each from its own run, and while the last run is still alive it records foods,
 * dishes and upgrades as cells, because these read the kitchen in scene. Write then lays the views
 * out two by two, with the cells in rows below. SaveOne takes the short way: one full kitchen,
 * straight to a file. Views are pixels at the given scale, whereas cells stay in canvas units
 * until they are written.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>
/// One picture of a restaurant: as a newcomer finds it, full at each upgrade level (the second with its tap areas),
/// every food raw, done and burnt, every dish as a bubble shows it, and what the upgrade panel shows.
/// </summary>
sealed class KitchenSheet(int region, float scale)
{
    const float cell = 300;   // canvas units
    const int cellsInRow = 18;

    /// <summary>
    /// The order decides the place on the sheet: newcomer and level 1 above, levels 2 and 3 below.
    /// </summary>
    readonly List<SKBitmap> views = [];
    /// <summary>
    /// Each strip starts a new row of cells, even when the one before it left its last row short.
    /// </summary>
    readonly List<List<SKPicture>> strips = [];

    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;

    public void SaveOne(int machines, string file)
    {
        using var run = Full(machines);
        run.Shot(file, scale);
    }

    public void Save(string file)
    {
        // The braces end this run before the next one starts; Kitchen looks only at the one scene
        // that is current.
        using (var run = Headless.Start(fps: 20))
        {
            Level.EnterUpgraded(run, KitchenTrial.LevelsOf(region)[0], 1);
            run.Seconds(8);
            views.Add(run.Picture(scale));
        }
        for (var machines = 1; machines <= 3; machines++)
        {
            using var run = Full(machines);
            views.Add(run.Picture(scale));
            if (machines == 2)
                MarkTapAreas(views[^1]);
            // Foods, dishes and upgrades are drawn once, from the kitchen with level 3 machines.
            if (machines < 3)
                continue;
            strips.AddRange(region > 700 ? [Foods(), Dishes()] : [Foods(), Dishes(), Upgrades()]);   // an event sells no upgrades
            Write(file);
        }
    }

    /// <summary>
    /// The caller owns the run that comes back and has to dispose of it.
    /// </summary>
    Headless Full(int machines)
    {
        var run = Headless.Start(fps: 20);
        KitchenTrial.Enter(run, region, machines);
        FullKitchen.Fill(run);
        return run;
    }

    /// <summary>
    /// Draws into the view's own pixels, so it has to come after the picture is taken and before
    /// Write copies it.
    /// </summary>
    void MarkTapAreas(SKBitmap view)
    {
        using var canvas = new SKCanvas(view);
        using var line = new SKPaint { Color = SKColors.Blue.WithAlpha(150), Style = SKPaintStyle.Stroke };
        foreach (var box in Kitchen.TapAreas.Boxes)
        {
            var (from, to) = (OnView(box.Left, box.Bottom), OnView(box.Right, box.Top));
            canvas.DrawRect(new SKRect(from.X, from.Y, to.X, to.Y), line);
        }

        // World units count from the middle of the view, 100 canvas units each and y up: at scale
        // 0.4, x = 2 lies 80 pixels right of the middle.
        Vector2 OnView(float x, float y) => new((view.Width / 2f) + (x * 100 * scale), (view.Height / 2f) - (y * 100 * scale));
    }

    static List<SKPicture> Foods()
    {
        string[] stages = ["-raw", "-empty", "", "-burnt"];
        var (file, cells) = (Kitchen.File, new List<SKPicture>());
        foreach (var food in file.Foods)
        {
            // A stage without a picture gives null, which OfType drops, so a food takes between
            // none and four cells.
            var pictures = stages.Select(stage => file.Looks.Picture(file.LookOf(food.Number) + stage)).OfType<Sprite>();
            cells.AddRange(pictures.Select(sprite => Cell(DishPictures.Paper, canvas => DishPictures.DrawCentred(canvas, sprite))));
        }
        return cells;
    }

    static List<SKPicture> Dishes() => DishPictures.Menu().ConvertAll(dish => Cell(DishPictures.Bubble, canvas => DishPictures.DrawOrder(canvas, dish)));

    List<SKPicture> Upgrades()
    {
        var (machines, foods) = (CDManager.Data<MachineInfoTable>(), CDManager.Data<IngredientInfoTable>());
        int[] levels = [1, 2, 3];
        // Machines show all three levels, foods only their third: 5 machines and 10 foods ask for
        // 25 pictures.
        var paths = machines.MachineInfos.Values.Where(row => row.region == region).SelectMany(row => levels.Select(level => machines.GetDeviceStoreSpritePath(row.id, level)))
            .Concat(foods.IngredientInfos.Values.Where(row => row.region == region).Select(row => foods.GetIngredientStoreSpritePath(row.id, 3)));
        return [.. paths.Select(path => Assets.Load<Sprite>(path!)).OfType<Sprite>().Select(sprite => Cell(DishPictures.Paper, canvas => DishPictures.DrawCentred(canvas, sprite)))];
    }

    /// <summary>
    /// Records at once, with the origin in the middle of the cell, as DishPictures expects. The
    /// recording is replayed at the sheet's scale, so nothing is enlarged from pixels.
    /// </summary>
    static SKPicture Cell(SKColor ground, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, cell, cell));
        using var fill = new SKPaint { Color = ground, IsAntialias = true };
        canvas.DrawRoundRect(new SKRect(6, 6, cell - 6, cell - 6), 40, 40, fill);
        canvas.Translate(cell / 2, cell / 2);
        draw(canvas);
        return recorder.EndRecording();
    }

    void Write(string file)
    {
        List<SKPicture[]> rows = [.. strips.SelectMany(strip => strip.Chunk(cellsInRow))];
        var (width, height) = (views[0].Width, views[0].Height);
        // All views are taken to be as large as the first. Five rows of cells at scale 0.4 add 5 *
        // 300 * 0.4 = 600 pixels below them.
        using var sheet = new SKBitmap(2 * width, (2 * height) + (int)(rows.Count * cell * scale));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColor.Parse("#B89B78"));
        foreach (var (index, view) in views.Index())
        {
            using var image = SKImage.FromBitmap(view);
            canvas.DrawImage(image, index % 2 * width, index / 2 * height, SKSamplingOptions.Default);
        }
        // Must come before the scaling, since the views' height is in pixels and the cells are in
        // canvas units.
        canvas.Translate(0, 2 * height);
        canvas.Scale(scale);
        foreach (var (down, row) in rows.Index())
        {
            foreach (var (across, picture) in row.Index())
                canvas.DrawPicture(picture, across * cell, down * cell);
        }
        using var stream = File.Create(file);
        sheet.Encode(stream, SKEncodedImageFormat.Png, 100);
    }
}
