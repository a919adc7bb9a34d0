namespace Common.ExceptionOverrider;

public static class Extensions
{
    public static Exception OverrideIfNotNullExtension(this IOverrider? overrider, Exception baseException) =>
        overrider?.Create() ?? baseException;
}
