using Common.Ui.Buttons;

namespace Common.Scenarios.SingleActionExecutor.UiInputClickRegistratorCondition;

public class ClickRegistratorCondition(IClickRegistrator clickRegistrator) : IResettableCondition
{
    private readonly IClickRegistrator _clickRegistrator = clickRegistrator;

    public bool isMatched => _clickRegistrator.isClicked;

    public void Reset() => _clickRegistrator.ResetClicked();
}
