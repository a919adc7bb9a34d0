namespace Common.ExceptionOverrider;

public sealed class Overrider(string guid) : IOverrider
{
    public Exception Create() => new MarkedException(guid);
}
