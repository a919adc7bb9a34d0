using Common.Scenarios.SingleActionExecutor;
using Client.Ui;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class SwitchWidgetCondition(SwitchWidget switchWidget) : IResettableCondition
{
    public bool isMatched => switchWidget.isClicked;

    public void Reset() => switchWidget.ResetClicked();
}
