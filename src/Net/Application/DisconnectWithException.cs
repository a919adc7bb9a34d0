namespace QuarnMobile.Network.Application;

public sealed class DisconnectWithException(Exception exception) : BaseDisconnectData
{
    public readonly Exception exception = exception;
}
