/*
 * Stashes a menu in a single call: runs the stashing component, then moves on to StashedState.
 */
namespace QuarnMobile.Ui.MenuSystem;

public sealed class StashingImmediatelyTransitionState(StatesContext statesContext) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IStashingMenuComponent _stashingMenuComponent = statesContext.stashingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _stashingMenuComponent.ExecuteImmediately();
        // Comes last, so that a menu whose stashing threw is not taken for a stashed one.
        _menuStateChanger.SetNextState(new StashedState(statesContext));
    }

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}
