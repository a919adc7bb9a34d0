using Common.Scenarios.SingleActionExecutor;
using Client.LobbyTopPanelsVisualization.MainPanel;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class ButtonHandlerCondition(BaseButtonHandler buttonHandler) : IResettableCondition
{
    public bool isMatched => buttonHandler.isClicked;

    public void Reset() => buttonHandler.ResetClicked();
}
