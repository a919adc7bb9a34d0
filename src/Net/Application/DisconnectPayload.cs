using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

/// <summary>What a connection tells the other side at its end: a code with the caller's data, or that it failed.</summary>
internal static class DisconnectPayload
{
    private const byte DisconnectCalled = (byte)DisconnectReason.DisconnectCalled;
    private const byte InternalError = (byte)DisconnectReason.InternalError;

    public static byte[] Write(BaseDisconnectData data) =>
        data is DisconnectWithCode called ? [DisconnectCalled, called.code, .. called.payload] : [InternalError];

    public static BaseDisconnectData Read(byte[] payload) => payload switch
    {
        [DisconnectCalled, var code, ..] => new DisconnectWithCode(code, new ArraySegment<byte>(payload)[2..]),
        [] or [DisconnectCalled] or [InternalError, ..] => new DisconnectWithException(new RemoteInternalErrorException()),
        _ => new DisconnectWithException(new UnknownDisconnectException())
    };
}
