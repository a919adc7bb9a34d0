using Common.Scenarios.SingleActionExecutor;
using Client.LobbyTopPanelsVisualization.MainPanel;

namespace Client.Scenarios.SingleActionExecutor.Conditions;

public sealed class ButtonHandlerCondition(BaseButtonHandler buttonHandler) : IResettableCondition
{
    private readonly BaseButtonHandler _buttonHandler = buttonHandler;

    public bool isMatched => _buttonHandler.isClicked;

    public void Reset() => _buttonHandler.ResetClicked();
}
