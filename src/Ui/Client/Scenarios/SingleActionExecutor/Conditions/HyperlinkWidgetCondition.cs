using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Ui.Widgets.HyperlinkWidget;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class HyperlinkWidgetCondition(HyperlinkWidget hyperlinkWidget) : IResettableCondition
{
    public bool isMatched => hyperlinkWidget.hasLinkClicked;

    public void Reset() => hyperlinkWidget.ResetClicked();
}
