using QuarnMobile.MathHelpers;
using Quelnum;

namespace Billiard.Physics;

// Draws from a seeded generator of the caller's: two ends that seed it alike get the same values.
public static partial class Utilities
{
    public static quelnum RandomRange(quelnum min, quelnum max, Random random) =>
        (quelnum)RandomNormalizedFloat(random) * (max - min) + min;

    public static float RandomNormalizedFloat(Random random) => RandomHelper.RandomNormalizedFloat(random);

    public static QVector2 RandomNormalizedDirection(Random random)
    {
        var angle = RandomRange(quelnum.Zero, libm.two_pi, random);
        return new QVector2(libm.cosf(angle), libm.sinf(angle));
    }

    public static QVector2 RandomInsideCircle(quelnum radius, Random random) =>
        RandomNormalizedDirection(random) * RandomRange(quelnum.Zero, radius, random);
}
