/*
 * Lets a builder take a button handler directly, by wrapping it in a new ButtonHandlerCondition.
 */
using System.Collections;
using Common.Scenarios.SingleActionExecutor;
using Client.LobbyTopPanelsVisualization.MainPanel;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public static class ButtonHandlerExtensions
{
    public static Builder AddAction(this Builder builder, BaseButtonHandler buttonHandler, Action action) =>
        builder.AddAction(new ButtonHandlerCondition(buttonHandler), action);

    /// <summary>
    /// Takes a function, not an enumerator, so nothing of the coroutine exists yet when the action
    /// is added.
    /// </summary>
    public static Builder AddAction(this Builder builder, BaseButtonHandler buttonHandler, Func<IEnumerator> actions) =>
        builder.AddAction(new ButtonHandlerCondition(buttonHandler), actions);
}
