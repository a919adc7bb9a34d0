/*
 * Lets a builder take click registrators directly by wrapping each in a condition, and builds on
 * that two waits that end on a click. Both waits use a local flag that the click's action sets and
 * the loop checks.
 */
using System.Collections;
using Common.Scenarios.SingleActionExecutor.UiInputClickRegistratorCondition;
using Common.Ui.Buttons;

namespace Common.Scenarios.SingleActionExecutor.Conditions;

public static class ClickRegistratorConditionExtensions
{
    public static Builder AddAction(this Builder builder, IClickRegistrator clickRegistrator, Action action) =>
        builder.AddAction(new ClickRegistratorCondition(clickRegistrator), action);

    public static Builder AddAction(this Builder builder, IClickRegistrator clickRegistrator, Func<IEnumerator> actions) =>
        builder.AddAction(new ClickRegistratorCondition(clickRegistrator), actions);

    /// <summary>
    /// The close button and the background each get their own condition but run the same action.
    /// </summary>
    public static Builder AddClosing(this Builder builder, IClosable dialog, Action close) =>
        builder.AddAction(dialog.closeClickRegistrator, close).AddAction(dialog.closeBackgroundClickRegistrator, close);

    /// <summary>The loop of a screen that ends with a click on any of these buttons.</summary>
    public static IEnumerator LoopUntil(this Builder builder, params IClickRegistrator[] buttons)
    {
        // Not an iterator: the buttons join the builder as soon as this is called, while the
        // returned loop runs later. With no buttons the flag stays false.
        var isClicked = false;
        foreach (var button in buttons)
            builder.AddAction(button, () => isClicked = true);
        return builder.Build().LoopProcess(() => isClicked);
    }

    /// <summary>An earlier click doesn't count.</summary>
    public static IEnumerator WaitProcess(this IClickRegistrator button, Action? refresh = null)
    {
        var isClicked = false;
        // Nothing is built until the caller takes the first step, and each call has its own
        // builder.
        yield return new Builder().AddAction(button, () => isClicked = true).Build().LoopProcess(() => isClicked, refresh);
    }
}
