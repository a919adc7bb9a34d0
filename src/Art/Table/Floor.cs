using System.Numerics;
using System.Runtime.CompilerServices;
using Orvex;

namespace Art.Table;

/// <summary>Dark herringbone planks; all lengths in interface units from the table's centre, y down.</summary>
/// <param name="covered">Half of what the table hides.</param>
sealed class Floor(Vector2 covered)
{
    private const int PlankLength = 5;
    private const float PlankWidth = 46;

    private static readonly Vector3 _wood = LinearLight.Of(0x1B353E);
    private static readonly Vector3 _cool = new(0.92f, 1.0f, 1.06f);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Vector3 At(Vector2 place)
    {
        if (Vector2.LessThanAll(Vector2.Abs(place), covered))
            return default;
        var turned = new Vector2(place.X + place.Y, place.Y - place.X) * (MathF.Sqrt(0.5f) / PlankWidth);
        var (column, row) = ((int)MathF.Floor(turned.X), (int)MathF.Floor(turned.Y));
        var (x, y) = (turned.X - column, turned.Y - row);

        // a plank across takes five cells of a row, the planks that meet it five cells of a column
        var step = Mod(column - row, 2 * PlankLength);
        var lies = step < PlankLength;
        var (along, across) = lies ? (x + step, y) : (y + 2 * PlankLength - 1 - step, x);
        var plank = lies ? LinearLight.Grain(column - step, row) : LinearLight.Grain(column + 7919, row + step);

        var joint = PlankWidth * MathF.Min(MathF.Min(along, PlankLength - along), MathF.Min(across, 1 - across));
        var seam = Smooth(joint / 4.5f);
        var grain = Noise.Perlin(along * 1.3f + plank * 97, across * 12 + plank * 31) - 0.5f;

        var color = Vector3.Lerp(_wood, _wood * _cool, plank);
        color *= 0.78f + 0.44f * LinearLight.Grain((int)(plank * 9999), 5);
        color *= 1 + 0.30f * grain;
        color *= float.Lerp(0.41f, 1, seam);
        return color * Pool(place);
    }

    /// <summary>What of the lamp's light reaches the floor around the table.</summary>
    private static float Pool(Vector2 place)
    {
        var away = Vector2.Abs(place) / new Vector2(1080, 685);
        return MathF.Exp(-2 * (MathF.Pow(away.X, 2.7f) + MathF.Pow(away.Y, 2.6f)));
    }

    private static float Smooth(float t) => t >= 1 ? 1 : t * t * (3 - 2 * t);

    private static int Mod(int value, int count) => (value % count + count) % count;
}
