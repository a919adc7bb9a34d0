/*
 * Builds the hide condition for the aim hint, met when the player either stops controlling or
 * gains a target while controlling.
 */
using Common.Core.Components.ControlState;

namespace Common.Core.Processes.BallAimHintHighlighting;

public static class HideConditionsFactory
{
    public static ICondition GetCondition(IModel controlStateModel, IEvents controlStateEvents, ITargetAimState targetAimState) =>
        new ConditionsAggregator([
            new ControlStateChangeHideCondition(controlStateModel, controlStateEvents),
            new TargetAimChangeHideCondition(controlStateModel, targetAimState),
        ]);
}
