namespace QuarnMobile.MathHelpers;

public static class Longs
{
    public static long Clamp(long t, long min, long max) => t <= min ? min : t >= max ? max : t;

    /// <summary>The smallest multiple of the module that is not below the value.</summary>
    public static long CeilByModule(long value, long module) =>
        module == 0 ? 0 : value + (module - value % module) % module;
}
