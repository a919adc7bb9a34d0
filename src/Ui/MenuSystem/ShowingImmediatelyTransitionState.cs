/*
 * Shows a menu in a single call, without a process or an operation to wait for, and then moves it
 * on to ShownState.
 */
namespace QuarnMobile.Ui.MenuSystem;

public sealed class ShowingImmediatelyTransitionState(StatesContext statesContext, int sortOrder) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly int _sortOrder = sortOrder;
    private readonly IShowingMenuComponent _showingMenuComponent = statesContext.showingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _showingMenuComponent.ExecuteImmediately(_sortOrder);
        // Must follow the showing: if that throws, the menu does not become shown.
        _menuStateChanger.SetNextState(new ShownState(statesContext));
    }

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}
