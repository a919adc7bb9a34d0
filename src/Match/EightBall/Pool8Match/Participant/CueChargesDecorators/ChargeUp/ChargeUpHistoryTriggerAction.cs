/*
 * A history entry with one exchange flag, which the server learns of after the match.
 */
using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

namespace Common.Core.Pool8Match.Participant.CueChargesDecorators.ChargeUp;

public sealed class ChargeUpHistoryTriggerAction : IHistoryTriggerAction
{
    public bool exchangeEnabled;
}
