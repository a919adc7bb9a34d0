namespace QuarnMobile.Network.Application;

public sealed class DisconnectWithCode(byte code, ArraySegment<byte> payload) : BaseDisconnectData
{
    public readonly byte code = code;
    public readonly ArraySegment<byte> payload = payload;
}
