using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.Ui.Widgets.HyperlinkWidget;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class HyperlinkWidgetCondition(HyperlinkWidget hyperlinkWidget) : IResettableCondition
{
    private readonly HyperlinkWidget _hyperlinkWidget = hyperlinkWidget;

    public bool isMatched => _hyperlinkWidget.hasLinkClicked;

    public void Reset() => _hyperlinkWidget.ResetClicked();
}
