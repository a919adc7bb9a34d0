namespace QuarnMobile.Network.Application;

/// <summary>The answer to a call, as it travels.</summary>
public sealed class InternalRpcResult
{
    public object? result;
    public BaseProtocolException? exception;
}
