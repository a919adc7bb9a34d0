namespace Common.ExceptionOverrider;

public interface IOverrider
{
    Exception Create();
}

public sealed class Overrider(string guid) : IOverrider
{
    public Exception Create() => new MarkedException(guid);
}

/// <summary>Lets the caller of a lookup tell its own failure from all others.</summary>
public sealed class MarkedException(string guid) : Exception
{
    public string guid { get; } = guid;
}

public static class Extensions
{
    public static Exception OverrideIfNotNullExtension(this IOverrider? overrider, Exception baseException) =>
        overrider?.Create() ?? baseException;
}
