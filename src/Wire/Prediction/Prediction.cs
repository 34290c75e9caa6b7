namespace Tobrellan.Game.TobrellanApi;

public class predictionItem
{
    public string? userId { get; set; }
    public string? predictedValue { get; set; }
}

/// <summary>The prediction service's answer; it has no envelope.</summary>
public class Prediction
{
    public predictionItem? prediction { get; set; }
}
