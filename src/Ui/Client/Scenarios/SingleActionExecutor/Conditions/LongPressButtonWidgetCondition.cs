/*
 * Turns the two outcomes of a long-press button, click and hold, into separate conditions. The
 * base class keeps the widget and clears it, and each subclass reads one flag.
 */
using Client.Ui;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

/// <summary>A press from before the condition existed doesn't count.</summary>
public abstract class LongPressButtonWidgetCondition : IResettableCondition
{
    protected LongPressButtonWidgetCondition(LongPressButtonWidget buttonWidget)
    {
        widget = buttonWidget;
        // Also ends a press under way, so a finger already down yields neither a click nor a hold.
        Reset();
    }

    public abstract bool isMatched { get; }

    protected LongPressButtonWidget widget { get; }

    public void Reset() => widget.ResetClicked();
}

public sealed class LongPressButtonWidgetClickCondition(LongPressButtonWidget buttonWidget) : LongPressButtonWidgetCondition(buttonWidget)
{
    public override bool isMatched => widget.isClicked;
}

public sealed class LongPressButtonWidgetHoldCondition(LongPressButtonWidget buttonWidget) : LongPressButtonWidgetCondition(buttonWidget)
{
    public override bool isMatched => widget.isLongPressed;
}
