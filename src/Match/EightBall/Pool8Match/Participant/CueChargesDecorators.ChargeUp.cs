using Common.Core.Pool8Match.Participant.CueCharges;
using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

namespace Common.Core.Pool8Match.Participant.CueChargesDecorators.ChargeUp;

public sealed class ChargeUpHistoryTriggerAction : IHistoryTriggerAction
{
    public bool exchangeEnabled;
}

/// <summary>Records a charge-up before it is tried, so one that fails is recorded too.</summary>
public sealed class Decorator(IChargeUpController chargeUpController, IController historyController) : IChargeUpController
{
    public void ChargeUp(bool exchangeEnabled)
    {
        historyController.Add(new ChargeUpHistoryTriggerAction { exchangeEnabled = exchangeEnabled });
        chargeUpController.ChargeUp(exchangeEnabled);
    }
}
