using Common.Scenarios.SingleActionExecutor;
using Client.Ui;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class SwitchWidgetCondition(SwitchWidget switchWidget) : IResettableCondition
{
    private readonly SwitchWidget _switchWidget = switchWidget;

    public bool isMatched => _switchWidget.isClicked;

    public void Reset() => _switchWidget.ResetClicked();
}
