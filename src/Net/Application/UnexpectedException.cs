using QuarnMobile.Exceptions;

namespace QuarnMobile.Network.Application;

/// <summary>Stands on the wire for an exception that the other side may not know.</summary>
public sealed class UnexpectedException : BaseProtocolException
{
    private const int MaxStackTraceLength = 2048;

    public ExceptionInfo? exceptionInfo;

    public UnexpectedException()
    {
    }

    public UnexpectedException(Exception exception) : base(exception.Message ?? "") =>
        exceptionInfo = new ExceptionInfo(exception, MaxStackTraceLength);
}
