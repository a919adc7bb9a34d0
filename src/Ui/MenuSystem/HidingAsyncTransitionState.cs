using System.Collections;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public sealed class HidingAsyncTransitionState(StatesContext statesContext, AsyncOperation transitionStateAsyncOperation)
    : BaseState, IAsyncTransitionState
{
    private readonly ParallelProcessor _parallelProcessor = statesContext.parallelProcessor;
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IHidingMenuComponent _hidingMenuComponent = statesContext.hidingMenuComponent;

    public void StartExecuteTransition() => _parallelProcessor.StartProcess(Process);

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);

    private IEnumerator Process()
    {
        yield return _hidingMenuComponent.StartProcess().WaitFinishedProcess();
        _menuStateChanger.SetNextState(new HiddenState(statesContext), transitionStateAsyncOperation);
    }
}
