using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public sealed class StashedState(StatesContext statesContext) : BaseState
{
    private readonly StatesContext _statesContext = statesContext;
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;

    public override void UnStashMenuImmediately() => _menuStateChanger.SetNextState(new UnStashingImmediatelyTransitionState(_statesContext));

    public override IAsyncOperation StartHideMenu()
    {
        var operation = new AsyncOperation();
        _menuStateChanger.SetNextState(new HidingAsyncTransitionState(_statesContext, operation));
        return operation;
    }

    public override void HideMenuImmediately() => _menuStateChanger.SetNextState(new HidingImmediatelyTransitionState(_statesContext));

    public override void SetSortOrder(int sortOrder) => _statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}
