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
}
