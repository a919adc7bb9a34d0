/*
 * Wraps a hit controller so that each hit leaves an entry in the history before the inner
 * controller handles it.
 */
using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;
using Common.Core.Pool8Match.Participant.HitApplier;

namespace Common.Core.Pool8Match.Participant.HitApplierDecorators.Hit;

public sealed class HitHistoryTriggerAction : IHistoryTriggerAction;

/// <summary>Records a shot before it is applied.</summary>
public sealed class Decorator(IHitController hitController, IController historyController) : IHitController
{
    public void Hit()
    {
        // Added whether or not the shot will cost a charge, so free shots and those with an empty
        // cue are recorded too.
        historyController.Add(new HitHistoryTriggerAction());
        hitController.Hit();
    }

    public void SetHitFreeOfCharge(bool value) => hitController.SetHitFreeOfCharge(value);
}
