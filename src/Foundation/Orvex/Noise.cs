using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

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
        var slopes = Slopes(column, row, u, v);
        var (bottom, top) = (Lerp(slopes[0], slopes[1], Fade(u)), Lerp(slopes[2], slopes[3], Fade(u)));
        return .5f + .69f * Lerp(bottom, top, Fade(v));
    }

    /// <summary>Of all four corners, without branches: a processor guesses half of such random ones wrongly.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<float> Slopes(int column, int row, float u, float v)
    {
        var order = _order;
        var (left, right) = (order[column] + row, order[(column + 1) & 255] + row);
        var hashes = Vector128.Create((int)order[left & 255], order[right & 255], order[(left + 1) & 255], order[(right + 1) & 255]);
        var (across, up) = (Vector128.Create(u, u - 1, u, u - 1), Vector128.Create(v, v, v - 1, v - 1));
        var isSteep = Vector128.Equals(hashes & Vector128.Create(4), Vector128<int>.Zero).AsSingle();
        var a = Vector128.ConditionalSelect(isSteep, across, up);
        var b = Vector128.ConditionalSelect(isSteep, up, across);
        // the two lowest bits become signs
        return (a ^ (hashes << 31).AsSingle()) + (b ^ (hashes >> 1 << 31).AsSingle()) * .5f;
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
