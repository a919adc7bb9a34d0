/*
 * The state of a stashed menu, which can be brought back at once or hidden straight from here.
 * Each request replaces this state with a transition state made from the same context.
 */
using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public sealed class StashedState(StatesContext statesContext) : BaseState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;

    public override void UnStashMenuImmediately() => _menuStateChanger.SetNextState(new UnStashingImmediatelyTransitionState(statesContext));

    public override IAsyncOperation StartHideMenu()
    {
        // The caller gets the very operation that the hiding state is given, so both speak of the
        // same hide.
        var operation = new AsyncOperation();
        _menuStateChanger.SetNextState(new HidingAsyncTransitionState(statesContext, operation));
        return operation;
    }

    public override void HideMenuImmediately() => _menuStateChanger.SetNextState(new HidingImmediatelyTransitionState(statesContext));

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}
