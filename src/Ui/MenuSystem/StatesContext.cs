/*
 * What the states of one menu share; each state passes it on to the next, so they all use the same
 * state changer, processor and activity component.
 */
using QuarnMobile.Processes;

namespace QuarnMobile.Ui.MenuSystem;

public sealed class StatesContext(
    IMenuStateChanger menuStateChanger, ParallelProcessor parallelProcessor, BaseActivityMenuComponent activityMenuComponent)
{
    public IMenuStateChanger menuStateChanger { get; } = menuStateChanger;
    public ParallelProcessor parallelProcessor { get; } = parallelProcessor;
    /// <summary>
    /// Asked of the activity component at each access, whereas a state that copies it into a field
    /// keeps what it got when it was made.
    /// </summary>
    public IShowingMenuComponent showingMenuComponent => activityMenuComponent.showingMenuComponent;
    public IHidingMenuComponent hidingMenuComponent => activityMenuComponent.hidingMenuComponent;
    public IStashingMenuComponent stashingMenuComponent => activityMenuComponent.stashingMenuComponent;
    public IUnStashingMenuComponent unStashingMenuComponent => activityMenuComponent.unStashingMenuComponent;
    public ICanvasOrderChangerMenuComponent canvasOrderChangerMenuComponent => activityMenuComponent.canvasOrderChangerMenuComponent;
}
