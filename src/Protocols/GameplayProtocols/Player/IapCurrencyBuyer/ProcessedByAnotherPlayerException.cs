using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.IapCurrencyBuyer;

/// <summary>The purchase had already been registered for another player.</summary>
public sealed class ProcessedByAnotherPlayerException : SoftProtocolException
{
    public required Response response;
}
