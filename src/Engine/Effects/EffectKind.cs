/*
 * Joins the shared SkSL helpers, one uniform for each value and the effect's own code into a
 * single program. It is compiled when Program is first read and then kept, so effects of the same
 * kind share it while each holds its own values. Effect.Build fills the uniforms by name, so a
 * name changed in Common must change there too.
 */
using System.Text;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>The program of an effect and the first values of what it can be told.</summary>
sealed class EffectKind(string code, params (string Name, EffectValue First)[] values)
{
    // Points are the picture's own units, x right, y down. Colours are multiplied with their alpha.
    const string Common = """
        uniform shader page;
        uniform shader secondPage;
        uniform float4 box;         // left, top, width, height
        uniform float4 fromX;       // where the picture's left, border, border, right lie on the page
        uniform float4 fromY;
        uniform float4 toX;         // and where in the box
        uniform float4 toY;
        uniform float4 secondSource;
        uniform float pixel;        // the size of a sprite's pixel
        uniform float2 scroll;

        float follow(float p, float4 to, float4 from) {
            return p < to.y ? mix(from.x, from.y, (p - to.x) / max(to.y - to.x, 0.00001))
                : p < to.z ? mix(from.y, from.z, (p - to.y) / max(to.z - to.y, 0.00001))
                : mix(from.z, from.w, (p - to.z) / max(to.w - to.z, 0.00001));
        }
        half4 picture(float2 p) {
            bool outside = p.x < toX.x || p.x > toX.w || p.y < toY.x || p.y > toY.w;
            float2 at = float2(follow(p.x, toX, fromX), follow(p.y, toY, fromY));
            at = clamp(at, float2(fromX.x, fromY.x) + 0.5, float2(fromX.w, fromY.w) - 0.5);
            return outside ? half4(0) : page.eval(at);
        }
        float2 part(float2 p) { return (p - box.xy) / box.zw; }
        // Shadows belong to the picture but neither shine nor have an outline.
        half solid(half alpha) { return smoothstep(0.5, 0.95, alpha); }
        half around(float2 p, float reach) {
            half most = 0;
            for (int i = 0; i < 12; i++) {
                float turn = float(i) * 0.5235988;
                most = max(most, picture(p + reach * float2(cos(turn), sin(turn))).a);
            }
            return solid(most);
        }

        """;

    /// <summary>
    /// Stays null after a failed compile, so the next read tries again and throws again.
    /// </summary>
    SKRuntimeEffect? program;

    /// <summary>
    /// Each name is declared as a float4, whatever was given: a plain number is read as _Strength.x
    /// in the code. Effect copies the first values when it is made.
    /// </summary>
    public (string Name, EffectValue First)[] Values => values;

    /// <summary>So far, in sprite pixels, it draws past the picture's edges.</summary>
    public float Margin { get; init; }

    /// <summary>Changes by itself while it is seen.</summary>
    public bool Scrolls { get; init; }

    public SKRuntimeEffect Program => program ??= Compile();

    SKRuntimeEffect Compile()
    {
        // The order matters, since SkSL wants things declared before use: helpers first, then the
        // uniforms, then the code that uses both. Names are pasted in as they are, so they must be
        // valid SkSL identifiers.
        var text = new StringBuilder(Common);
        foreach (var (name, _) in values)
            text.Append("uniform float4 ").Append(name).AppendLine(";");
        text.Append(code);
        return SKRuntimeEffect.CreateShader(text.ToString(), out var errors)
            ?? throw new InvalidOperationException($"An effect does not compile: {errors}");
    }
}
