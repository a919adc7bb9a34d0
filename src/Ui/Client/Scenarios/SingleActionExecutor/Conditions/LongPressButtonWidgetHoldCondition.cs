/*
 * Matches on the widget's long-press flag; the base class discards presses made earlier.
 */
using Client.Ui;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class LongPressButtonWidgetHoldCondition(LongPressButtonWidget buttonWidget) : LongPressButtonWidgetCondition(buttonWidget)
{
    public override bool isMatched => widget.isLongPressed;
}
