/*
 * Turns the click that a top-panel button handler remembers into a condition for a builder's
 * action. The extensions wrap the handler, so a caller can pass it directly with a plain action or
 * a coroutine.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class ButtonHandlerCondition(BaseButtonHandler buttonHandler) : IResettableCondition
{
    public bool isMatched => buttonHandler.isClicked;

    /// <summary>
    /// The handler keeps its click until this clears it, so the condition would go on matching.
    /// </summary>
    public void Reset() => buttonHandler.ResetClicked();
}

public static class ButtonHandlerExtensions
{
    public static Builder AddAction(this Builder builder, BaseButtonHandler buttonHandler, Action action) =>
        builder.AddAction(new ButtonHandlerCondition(buttonHandler), action);

    public static Builder AddAction(this Builder builder, BaseButtonHandler buttonHandler, Func<IEnumerator> actions) =>
        builder.AddAction(new ButtonHandlerCondition(buttonHandler), actions);
}
