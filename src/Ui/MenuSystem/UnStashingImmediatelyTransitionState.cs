/*
 * Brings a stashed menu back in a single call and then moves it on to ShownState, the same state
 * that a first showing ends in.
 */
namespace QuarnMobile.Ui.MenuSystem;

public sealed class UnStashingImmediatelyTransitionState(StatesContext statesContext) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IUnStashingMenuComponent _unStashingMenuComponent = statesContext.unStashingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        // Unlike showing, this takes no sort order.
        _unStashingMenuComponent.ExecuteImmediately();
        _menuStateChanger.SetNextState(new ShownState(statesContext));
    }

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}
