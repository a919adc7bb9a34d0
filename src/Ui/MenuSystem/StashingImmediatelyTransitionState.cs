namespace QuarnMobile.Ui.MenuSystem;

public sealed class StashingImmediatelyTransitionState(StatesContext statesContext) : BaseState, IImmediatelyTransitionState
{
    private readonly StatesContext _statesContext = statesContext;
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IStashingMenuComponent _stashingMenuComponent = statesContext.stashingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _stashingMenuComponent.ExecuteImmediately();
        _menuStateChanger.SetNextState(new StashedState(_statesContext));
    }

    public override void SetSortOrder(int sortOrder) => _statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}
