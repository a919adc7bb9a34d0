namespace QuarnMobile.Network.Application;

public static class ExceptionExtensions
{
    public static BaseProtocolException ToProtocolException(this Exception exception) =>
        exception as BaseProtocolException ?? new UnexpectedException(exception);
}
