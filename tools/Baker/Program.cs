using Tobrellan.Baker;
using Tobrellan.Engine;

return args switch
{
    ["png", var drawing, var picture, .. var width] => SinglePicture.Save(drawing, picture, width.Length > 0 ? float.Parse(width[0]) : 0),
    ["box", var drawing, var width, var leastAlpha] => SinglePicture.Measure(drawing, float.Parse(width), int.Parse(leastAlpha)),
    ["sheet", var folder, var picture] => Sheet.Save(folder, picture),
    [] => BakeCommand.Run(),
    ["outlines"] => BakeCommand.Run(BakeStage.Outlines),
    ["first"] => BakeCommand.Run(BakeStage.Playable),
    ["publish", var folder] => BakeCommand.Publish(folder),
    ["seal", var app] => MacSeal.Seal(app, Path.Combine(BakeOptions.FindRoot(), "src", "Desktop", "Mac", "CodeResources")),
    ["paint"] => PaintCommand.Run(),
    ["beside"] => BakeCommand.Run(beside: true),
    _ => Usage(),
};

static int Usage()
{
    Console.WriteLine("""
        (nothing)                      bakes content into packs
        outlines                       all but pixels and music, as tests need it
        first                          only what the title and the first two levels need
        publish FOLDER                 everything, and a copy of it for a published game
        seal Tobrellan.app             signs all files of a published Mac game
        beside                         everything, quietly, while the game runs
        sheet art/food out.png         all sprites of a folder, with pivots and borders
        png in.svg out.png [width]     a single drawing, for the scripts that draw
        box in.svg WIDTH ALPHA         width, height, x and y of its paint
        """);
    return 2;
}
