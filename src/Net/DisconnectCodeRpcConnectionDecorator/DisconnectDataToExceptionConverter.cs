/*
 * Turns the way a connection ended into an exception: a code is looked up in a table of factories,
 * while an exception that is already there passes through unchanged.
 */
using QuarnMobile.Network.Application;

namespace Common.Network.DisconnectCodeRpcConnectionDecorator;

/// <summary>Says in the terms of one kind of connection why it has ended.</summary>
public sealed class DisconnectDataToExceptionConverter<T>(
    IReadOnlyDictionary<byte, Func<T>> exceptionByDisconnectCode,
    Func<byte, T> missingDisconnectExceptionFactory) where T : Exception
{
    /// <summary>
    /// A code without an entry goes to the fallback factory, as does one whose factory returns
    /// null. Null or another kind of disconnect data makes the method throw.
    /// </summary>
    public Exception Convert(BaseDisconnectData? disconnectData) => disconnectData switch
    {
        DisconnectWithCode data => exceptionByDisconnectCode.GetValueOrDefault(data.code)?.Invoke() ?? missingDisconnectExceptionFactory(data.code),
        DisconnectWithException data => data.exception,
        _ => throw new ArgumentOutOfRangeException(nameof(disconnectData))
    };
}
