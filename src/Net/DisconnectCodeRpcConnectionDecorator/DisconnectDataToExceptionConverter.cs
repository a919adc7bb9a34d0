using QuarnMobile.Network.Application;

namespace Common.Network.DisconnectCodeRpcConnectionDecorator;

/// <summary>Says in the terms of one kind of connection why it has ended.</summary>
public sealed class DisconnectDataToExceptionConverter<T>(
    IReadOnlyDictionary<byte, Func<T>> exceptionByDisconnectCode,
    Func<byte, T> missingDisconnectExceptionFactory) where T : Exception
{
    private readonly IReadOnlyDictionary<byte, Func<T>> _exceptionByDisconnectCode = exceptionByDisconnectCode;
    private readonly Func<byte, T> _missingDisconnectExceptionFactory = missingDisconnectExceptionFactory;

    public Exception Convert(BaseDisconnectData? disconnectData) => disconnectData switch
    {
        DisconnectWithCode data => _exceptionByDisconnectCode.GetValueOrDefault(data.code)?.Invoke() ?? _missingDisconnectExceptionFactory(data.code),
        DisconnectWithException data => data.exception,
        _ => throw new ArgumentOutOfRangeException(nameof(disconnectData))
    };
}
