namespace Tobrellan.Game;

/// <summary>Snow, petals, leaves or fireflies in front of an event's map. They stay where they are while the camera passes, and come in again at the other side.</summary>
public sealed class StreetWeather : Component
{
    const float Width = 3900, Height = 2000;    // more than any window shows
    const float Speed = 60, Drift = 46;         // canvas units a second, and to each side
    const string Layer = "DmBackgroundLayer";
    const int Count = 46;
    const float Smallest = 24, Largest = 50;
    const float Scatter = 0.7549f, OtherScatter = 0.5698f;     // two steps that never fall into rows

    public List<SceneSprite> Pieces = [];
    public bool Wanders;    // instead of falling

    /// <summary>Kind: a drawing such as "event/weather-snow"; without one the weather is fine.</summary>
    public static void Begin(SceneObject map, string? kind, int order)
    {
        if (kind is null || Assets.Load<Sprite>("art/" + kind) is not { } sprite)
            return;
        var weather = new SceneObject("Weather", map).Add<StreetWeather>();
        weather.Wanders = kind.EndsWith("firefly", StringComparison.Ordinal);
        for (var i = 0; i < Count; i++)
        {
            var width = Smallest + (Largest - Smallest) * (i % 7 / 6f);
            var piece = new SceneObject("Piece", weather.Object) { LocalScale = new Vector3(width / sprite.Size.X * Engine.Screen.PerUnit) }.Add<SceneSprite>();
            (piece.Sprite, piece.Layer, piece.Order) = (sprite, Layer, order);
            weather.Pieces.Add(piece);
        }
    }

    public override void OnFrame()
    {
        var time = (float)(Clock.Now % 36000);
        var camera = Camera.Main.Object.Position.X * Engine.Screen.PerUnit;
        for (var i = 0; i < Pieces.Count; i++)
        {
            var piece = Pieces[i];
            var (across, up) = ((i + 1) * Scatter % 1 * Width, (i + 1) * OtherScatter % 1 * Height);
            var pace = 0.7f + 0.6f * (i * Scatter % 1);
            if (Wanders)
            {
                across += 130 * MathF.Sin(time * 0.23f * pace + i);
                up += 90 * MathF.Sin(time * 0.31f * pace + 2 * i);
                piece.Alpha = 0.25f + 0.75f * MathF.Pow(MathF.Sin(time * 0.9f * pace + i), 2);
            }
            else
            {
                across += Drift * MathF.Sin(time * 0.7f * pace + i);
                up -= Speed * pace * time;
                piece.Object.LocalAngles = new Vector3(0, 0, 40 * MathF.Sin(time * 0.8f * pace + i));
            }
            piece.Object.LocalPosition = new Vector3(camera + Wrapped(across - camera, Width), Wrapped(up, Height), 0);
        }
    }

    static float Wrapped(float way, float around) => way - around * MathF.Floor(way / around) - around / 2;
}
