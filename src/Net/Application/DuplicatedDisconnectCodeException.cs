namespace QuarnMobile.Network.Application;

public sealed class DuplicatedDisconnectCodeException : Exception
{
    public DuplicatedDisconnectCodeException(byte value) => Data["Value"] = value;
}
