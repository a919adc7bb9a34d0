namespace QuarnMobile.Network.Application.Calls;

/// <summary>A sent call that waits for its result.</summary>
internal abstract class BaseCallHandler(uint methodHash, object?[] args)
{
    public readonly uint methodHash = methodHash;
    public readonly object?[] args = args;
    public TimeSpan timestamp;

    public abstract void SetResult(object? result);
    public abstract void SetException(Exception exception);
}
