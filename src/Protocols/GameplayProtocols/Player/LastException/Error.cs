using QuarnMobile.Exceptions;

namespace Common.GameplayProtocols.Player.LastException;

public sealed class Error
{
    /// <summary>Of the build that failed, which may be older than the one that reports.</summary>
    public int buildNumber;

    public required ExceptionInfo exceptionInfo;
}
