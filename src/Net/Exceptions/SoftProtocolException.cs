using QuarnMobile.Network.Application;

namespace Common.Network.Exceptions;

/// <summary>A refused request that must not end the connection.</summary>
public abstract class SoftProtocolException : BaseProtocolException
{
    protected SoftProtocolException()
    {
    }

    protected SoftProtocolException(string message) : base(message)
    {
    }
}
