/*
 * A history entry with one auto charge-up flag, which the server learns of after the match.
 */
using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

namespace Common.Core.Pool8Match.Participant.CueChargesDecorators.SetAutoChargeUp;

public sealed class SetAutoChargeUpHistoryTriggerAction : IHistoryTriggerAction
{
    public bool isAutoChargeUp;
}
