/*
 * Turns a click on a link in a hyperlink widget into a condition for a builder's action, with
 * extensions that do the wrapping for a plain action or a coroutine.
 */
using System.Collections;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Ui.Widgets.HyperlinkWidget;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class HyperlinkWidgetCondition(HyperlinkWidget hyperlinkWidget) : IResettableCondition
{
    public bool isMatched => hyperlinkWidget.hasLinkClicked;

    /// <summary>
    /// The condition holds no state of its own: this clears the widget, which others may read too.
    /// </summary>
    public void Reset() => hyperlinkWidget.ResetClicked();
}

public static class HyperlinkWidgetExtensions
{
    public static Builder AddAction(this Builder builder, HyperlinkWidget hyperlinkWidget, Action action) =>
        builder.AddAction(new HyperlinkWidgetCondition(hyperlinkWidget), action);

    public static Builder AddAction(this Builder builder, HyperlinkWidget hyperlinkWidget, Func<IEnumerator> actions) =>
        builder.AddAction(new HyperlinkWidgetCondition(hyperlinkWidget), actions);
}
