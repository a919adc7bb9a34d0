namespace QuarnMobile.Ui.MenuSystem;

public sealed class HidingImmediatelyTransitionState(StatesContext statesContext) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IHidingMenuComponent _hidingMenuComponent = statesContext.hidingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _hidingMenuComponent.ExecuteImmediately();
        _menuStateChanger.SetNextState(new HiddenState(statesContext));
    }
}
