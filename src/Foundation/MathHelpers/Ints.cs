/*
 * Limits an int to the bounds given by the caller.
 */
namespace QuarnMobile.MathHelpers;

public static class Ints
{
    public static int Clamp(int t, int min, int max) => t <= min ? min : t >= max ? max : t;
}
