using Client.Player.IapCurrencyBuyer;
using Client.PlayerEventActions.Repository;

namespace Client.PlayerEventActions.Actions.IapCurrencyBuyerDelayedErrors;

/// <summary>The server refused a purchase that no flow was waiting for.</summary>
public sealed record IapCurrencyBuyerDelayedErrorAction(Exception exception) : IAction;

public static class Observer
{
    public static void Watch(IInternalController queue, IEvents events) =>
        events.onIapProcessingByGameServerFailed += (iapKey, buyRequestIapKey, exception) =>
        {
            if (buyRequestIapKey != iapKey && exception is not WillBeProcessedLaterException)
                queue.AddAction(new IapCurrencyBuyerDelayedErrorAction(exception));
        };
}
