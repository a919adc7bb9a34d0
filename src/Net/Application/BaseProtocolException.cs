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
