namespace Common.ExceptionOverrider;

/// <summary>Lets the caller of a lookup tell its own failure from all others.</summary>
public sealed class MarkedException(string guid) : Exception
{
    public string guid { get; } = guid;
}
