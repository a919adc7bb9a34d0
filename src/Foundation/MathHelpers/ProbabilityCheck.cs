/*
 * Draws once and succeeds if the probability reaches the draw.
 */
namespace QuarnMobile.MathHelpers;

public static class ProbabilityCheck
{
    public static bool Succeed(float probability, Random random) => probability >= (float)random.NextDouble();
}
