/*
 * A history entry without data: its type alone tells that a shot was made.
 */
using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;

namespace Common.Core.Pool8Match.Participant.HitApplierDecorators.Hit;

public sealed class HitHistoryTriggerAction : IHistoryTriggerAction;
