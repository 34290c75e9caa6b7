using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Named ways to change how a picture looks. Each user gets a copy with values of its own.</summary>
public static class Effects
{
    static readonly EffectKind grey = new("""
        half4 main(float2 p) {
            half4 c = picture(p);
            return half4(mix(c.rgb, half3(dot(c.rgb, half3(0.3, 0.59, 0.11))), half(_Strength.x)), c.a);
        }
        """, ("_Strength", 0));

    static readonly EffectKind highLight = new("""
        half4 main(float2 p) {
            half4 c = picture(p);
            return half4(min(c.rgb + solid(c.a) * half(_Strength.x), c.a), c.a);
        }
        """, ("_Strength", 0));

    static readonly Dictionary<string, EffectKind> kinds = new()
    {
        ["SpriteGrey"] = grey,
        ["FbFriGrey"] = grey,
        ["SpriteHighLight"] = highLight,
        ["LogoBtnHighLight"] = highLight,
        // Other colours, as light and as strong: they turn by so many radians.
        ["SpriteHue"] = new("""
            half4 main(float2 p) {
                half4 c = picture(p);
                half3 grey = half3(0.57735);
                half3 turned = c.rgb * half(cos(_Turn.x)) + cross(grey, c.rgb) * half(sin(_Turn.x)) + grey * dot(grey, c.rgb) * half(1 - cos(_Turn.x));
                return half4(clamp(turned, half3(0), half3(c.a)), c.a);
            }
            """, ("_Turn", 0)),
        // A glow on the picture and a warm rim around it.
        ["SpriteHighLightValue"] = new("""
            half4 main(float2 p) {
                half4 c = picture(p);
                half glow = half(_Strength.x);
                half rim = _Strength.x > 0 ? around(p, _LineWidth.x * 10 * pixel) * min(glow * 6, 1) * (1 - c.a) : 0;
                return half4(min(c.rgb + solid(c.a) * glow, c.a) + rim * half3(1, 0.95, 0.7), c.a + rim);
            }
            """, ("_Strength", 0), ("_LineWidth", 0.5f)) { Margin = 10 },
        ["SpriteOutLine"] = new("""
            half4 main(float2 p) {
                half4 c = picture(p);
                half line = _LineWidth.x > 0 ? around(p, _LineWidth.x * pixel) * half(_LineColor.a) * (1 - c.a) : 0;
                return c + line * half4(half3(_LineColor.rgb), 1);
            }
            """, ("_LineWidth", 4), ("_LineColor", Color.White)) { Margin = 1 },
        // The picture gives light and shade, the two colours the rest.
        ["Gauge"] = new("""
            half4 main(float2 p) {
                half4 c = picture(p);
                half3 color = half3(mix(_ReplaceColor.rgb, _DownColor.rgb, smoothstep(0.3, 0.7, part(p).y)));
                return half4(color * max(c.r, max(c.g, c.b)), c.a);
            }
            """, ("_ReplaceColor", Color.White), ("_DownColor", Color.White)),
        // Repeats itself sideways in its own shape and runs to the left; one unit of speed is one picture a second.
        ["Track"] = new("""
            half4 main(float2 p) {
                float2 size = float2(fromX.w - fromX.x, fromY.w - fromY.x);
                float2 at = part(p);
                at.x *= box.z / box.w * size.y / size.x;
                float2 moved = float2(fract(at.x + scroll.x + _Offset.x), at.y);
                half4 c = page.eval(clamp(float2(fromX.x, fromY.x) + moved * size, float2(fromX.x, fromY.x) + 0.5, float2(fromX.w, fromY.w) - 0.5));
                if (_IfUseSecond.x > 0.5) {
                    float2 other = _IfRoolingSecond.x > 0.5 ? moved : part(p);
                    half4 s = secondPage.eval(secondSource.xy + clamp(other * secondSource.zw, float2(0.5), secondSource.zw - 0.5));
                    s *= half4(half3(_SecondColor.rgb), 1) * half(_SecondColor.a);
                    c = s + c * (1 - s.a);
                }
                return c;
            }
            """, ("_Speed", 0), ("_Offset", 0), ("_SecondTex", default), ("_SecondColor", Color.White), ("_IfUseSecond", 0), ("_IfRoolingSecond", 0))
        { Scrolls = true },
        // A round hole; the centre counts from the box's middle, y up.
        ["CircleGuide"] = new("""
            half4 main(float2 p) {
                float2 middle = box.xy + box.zw / 2 + float2(_Center.x, -_Center.y);
                return picture(p) * half(smoothstep(-4, 4, distance(p, middle) - _Radius.x - _Slider.x));
            }
            """, ("_Center", Vector4.Zero), ("_Slider", 0), ("_Radius", 130)),
        // A hole with rounded corners; the sliders are half its width and height.
        ["RectGuide"] = new("""
            half4 main(float2 p) {
                float2 middle = box.xy + box.zw / 2 + float2(_Center.x, -_Center.y);
                float round = min(24, min(_SliderX.x, _SliderY.x));
                float2 beyond = abs(p - middle) - float2(_SliderX.x, _SliderY.x) + round;
                return picture(p) * half(smoothstep(-2, 2, length(max(beyond, 0)) + min(max(beyond.x, beyond.y), 0) - round));
            }
            """, ("_Center", Vector4.Zero), ("_SliderX", 0), ("_SliderY", 0)),
        // One band of light crosses the whole picture, a second one climbs it.
        ["FlowLight"] = new("""
            half band(float at, float place) {
                float away = (fract(at - place + 0.5) - 0.5) * 9;
                return half(exp(-away * away));
            }
            half4 main(float2 p) {
                half4 c = picture(p);
                float2 at = part(p);
                half light = band(at.x * 0.6 + at.y * 0.25, scroll.x) * half(_FlowColorMul.x) + band(1 - at.y * 0.7, scroll.y) * half(_FlowBoxColorMul.x);
                return half4(min(c.rgb + solid(c.a) * light * 0.6, c.a), c.a) * half(_Alpha.x);
            }
            """, ("_Speed", 0), ("_FlowColorMul", 0), ("_BoxFlowSpeed", 0), ("_FlowBoxColorMul", 0), ("_Alpha", 1))
        { Scrolls = true },
        // Shown from the bottom up to this height, 0 to 1.
        ["Route"] = new("""
            half4 main(float2 p) {
                return picture(p) * half(smoothstep(-0.005, 0.005, _DisplayHeight.x - 1 + part(p).y));
            }
            """, ("_DisplayHeight", 1)),
    };

    public static IEnumerable<string> Names => kinds.Keys;

    /// <summary>A new copy of "Assets/Materials/SpriteGrey.mat" or another one. An unknown name is logged and changes nothing.</summary>
    public static Effect New(string path)
    {
        var name = System.IO.Path.GetFileNameWithoutExtension(path);
        if (!kinds.TryGetValue(name, out var kind))
            Log.Error($"There is no effect \"{path}\"");
        return new Effect(name, kind);
    }
}
