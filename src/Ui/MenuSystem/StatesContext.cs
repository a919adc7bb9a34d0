using QuarnMobile.Processes;

namespace QuarnMobile.Ui.MenuSystem;

public sealed class StatesContext(
    IMenuStateChanger menuStateChanger, ParallelProcessor parallelProcessor, BaseActivityMenuComponent activityMenuComponent)
{
    private readonly IMenuStateChanger _menuStateChanger = menuStateChanger;
    private readonly ParallelProcessor _parallelProcessor = parallelProcessor;
    private readonly BaseActivityMenuComponent _activityMenuComponent = activityMenuComponent;

    public IMenuStateChanger menuStateChanger => _menuStateChanger;
    public ParallelProcessor parallelProcessor => _parallelProcessor;
    public IShowingMenuComponent showingMenuComponent => _activityMenuComponent.showingMenuComponent;
    public IHidingMenuComponent hidingMenuComponent => _activityMenuComponent.hidingMenuComponent;
    public IStashingMenuComponent stashingMenuComponent => _activityMenuComponent.stashingMenuComponent;
    public IUnStashingMenuComponent unStashingMenuComponent => _activityMenuComponent.unStashingMenuComponent;
    public ICanvasOrderChangerMenuComponent canvasOrderChangerMenuComponent => _activityMenuComponent.canvasOrderChangerMenuComponent;
}
