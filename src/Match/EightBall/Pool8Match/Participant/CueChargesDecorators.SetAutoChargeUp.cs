/*
 * Wraps the controller that switches auto charge-up, so that each call first leaves an action in
 * the history.
 */
using Common.Core.Pool8Match.Participant.CueCharges;
using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

namespace Common.Core.Pool8Match.Participant.CueChargesDecorators.SetAutoChargeUp;

public sealed class SetAutoChargeUpHistoryTriggerAction : IHistoryTriggerAction
{
    public bool isAutoChargeUp;
}

/// <summary>Records the switch, but not the charge-up that it may bring about.</summary>
public sealed class Decorator(ISetAutoChargeUpController setAutoChargeUpController, IController historyController)
    : ISetAutoChargeUpController
{
    public void SetAutoChargeUp(bool isAutoChargeUp)
    {
        // Added before the call, so a switch that throws because the value was already set is
        // recorded too.
        historyController.Add(new SetAutoChargeUpHistoryTriggerAction { isAutoChargeUp = isAutoChargeUp });
        // A refill started in here calls the component's own ChargeUp, which bypasses the
        // recording ChargeUp decorator.
        setAutoChargeUpController.SetAutoChargeUp(isAutoChargeUp);
    }
}
