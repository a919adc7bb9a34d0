using QuarnMobile.Exceptions;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

/// <summary>A failure that crosses the wire as itself. Any other arrives as an <see cref="UnexpectedException"/>.</summary>
public abstract class BaseProtocolException : Exception
{
    protected BaseProtocolException() : base("")
    {
    }

    protected BaseProtocolException(string message) : base(message)
    {
    }

    protected BaseProtocolException(string message, Exception innerException) : base(message, innerException.ToProtocolException())
    {
    }
}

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

public static class ExceptionExtensions
{
    public static BaseProtocolException ToProtocolException(this Exception exception) =>
        exception as BaseProtocolException ?? new UnexpectedException(exception);
}

public sealed class MethodNotFoundException : Exception
{
    public MethodNotFoundException(uint methodNameHash) : base("Method not found exception") => Data["MethodNameHash"] = methodNameHash;
}

public sealed class MethodForbiddenException : Exception
{
    public MethodForbiddenException(uint methodNameHash) : base("Rpc method is forbidden") => Data["MethodNameHash"] = methodNameHash;
}

public sealed class RequestTimeOutException() : BaseProtocolException("Request time out");

public sealed class RpcResultTimeoutException : Exception
{
    public RpcResultTimeoutException(uint methodNameHash) : base("Result waiting time out") =>
        Data["MethodName"] = NetworkHelpers.SafeGetMethodNameByHash(methodNameHash);
}

public sealed class RpcInterruptedException : Exception
{
    public RpcInterruptedException(uint methodNameHash) : base("RPC interrupted") => Data["MethodName"] = NetworkHelpers.SafeGetMethodNameByHash(methodNameHash);
}

public sealed class RpcResultAckTimeoutException() : Exception("Result ack waiting time out");

public sealed class RpcResultAckInterruptedException() : Exception("RPC result ack interrupted");

public sealed class ResolveHostException(Exception? innerException) : Exception("Can't resolve host", innerException);

public sealed class ServerUnreachableException : Exception
{
    public ServerUnreachableException(ServerAddress serverAddress) => Data["ServerAddress"] = serverAddress.ToString();
}

public sealed class InvalidClientStateException : Exception
{
    public InvalidClientStateException(ClientState state) : base("Invalid IClient state") => Data["State"] = state;
}

public sealed class DuplicatedDisconnectCodeException : Exception
{
    public DuplicatedDisconnectCodeException(byte value) => Data["Value"] = value;
}
