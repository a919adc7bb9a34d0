using System.Runtime.CompilerServices;

namespace Orvex;

public static class Noise
{
    private static readonly byte[] _order = Shuffle();

    /// <summary>Smooth noise, about 0 to 1, and exactly a half where both coordinates are whole.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Perlin(float x, float y)
    {
        var (left, low) = (MathF.Floor(x), MathF.Floor(y));
        var (column, row) = ((int)left & 255, (int)low & 255);
        var (u, v) = (x - left, y - low);
        var bottom = Lerp(Slope(column, row, u, v), Slope(column + 1, row, u - 1, v), Fade(u));
        var top = Lerp(Slope(column, row + 1, u, v - 1), Slope(column + 1, row + 1, u - 1, v - 1), Fade(u));
        return .5f + .69f * Lerp(bottom, top, Fade(v));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Slope(int column, int row, float u, float v)
    {
        var hash = _order[(_order[column & 255] + row) & 255];
        var (a, b) = (hash & 4) == 0 ? (u, v) : (v, u);
        return ((hash & 1) == 0 ? a : -a) + ((hash & 2) == 0 ? b : -b) * .5f;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    private static float Lerp(float from, float to, float t) => from + (to - from) * t;

    private static byte[] Shuffle()
    {
        var order = Enumerable.Range(0, 256).Select(value => (byte)value).ToArray();
        new Random(1).Shuffle(order);
        return order;
    }
}
