/*
 * Stateless curves that keep 0 at 0 and 1 at 1; input isn't clamped.
 */
namespace Orvex;

public static class Ease
{
    public static float Linear(float t) => t;

    public static float In(float t) => t * t;

    public static float Out(float t) => t * (2 - t);

    public static float InOut(float t) => t * t * (3 - 2 * t);

    /// <summary>Goes a little too far and comes back.</summary>
    public static float OutBack(float t)
    {
        const float Overshoot = 1.70158f;
        // Now -1 to 0: the result peaks near 1.1 at about -0.42, then ends at 1.
        t--;
        return t * t * ((Overshoot + 1) * t + Overshoot) + 1;
    }
}
