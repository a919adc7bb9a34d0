/*
 * Makes a builder's action depend on a click on a switch, with extensions that wrap the widget.
 * The condition reads the click and doesn't turn the switch.
 */
using System.Collections;
using Client.Ui;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class SwitchWidgetCondition(SwitchWidget switchWidget) : IResettableCondition
{
    public bool isMatched => switchWidget.isClicked;

    /// <summary>
    /// Clears the remembered click and leaves the switch on or off as it was.
    /// </summary>
    public void Reset() => switchWidget.ResetClicked();
}

public static class SwitchWidgetExtensions
{
    public static Builder AddAction(this Builder builder, SwitchWidget switchWidget, Action action) =>
        builder.AddAction(new SwitchWidgetCondition(switchWidget), action);

    public static Builder AddAction(this Builder builder, SwitchWidget switchWidget, Func<IEnumerator> actions) =>
        builder.AddAction(new SwitchWidgetCondition(switchWidget), actions);
}
