/*
 * Reads the click from the registrator at each check and resets it there, keeping no copy.
 */
using Common.Ui.Buttons;

namespace Common.Scenarios.SingleActionExecutor.UiInputClickRegistratorCondition;

public class ClickRegistratorCondition(IClickRegistrator clickRegistrator) : IResettableCondition
{
    public bool isMatched => clickRegistrator.isClicked;

    public void Reset() => clickRegistrator.ResetClicked();
}
