/*
 * Matches on the widget's click flag; the base class discards presses made earlier.
 */
using Client.Ui;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class LongPressButtonWidgetClickCondition(LongPressButtonWidget buttonWidget) : LongPressButtonWidgetCondition(buttonWidget)
{
    public override bool isMatched => widget.isClicked;
}
