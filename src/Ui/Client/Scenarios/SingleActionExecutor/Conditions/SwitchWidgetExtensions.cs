/*
 * Lets a builder take a switch directly, by wrapping it in a new SwitchWidgetCondition, with
 * either a plain action or a function that creates a coroutine.
 */
using System.Collections;
using Common.Scenarios.SingleActionExecutor;
using Client.Ui;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public static class SwitchWidgetExtensions
{
    public static Builder AddAction(this Builder builder, SwitchWidget switchWidget, Action action) =>
        builder.AddAction(new SwitchWidgetCondition(switchWidget), action);

    public static Builder AddAction(this Builder builder, SwitchWidget switchWidget, Func<IEnumerator> actions) =>
        builder.AddAction(new SwitchWidgetCondition(switchWidget), actions);
}
