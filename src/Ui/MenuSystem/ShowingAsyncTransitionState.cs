/*
 * Shows a menu over time and then moves it on to ShownState. StartExecuteTransition hands Process
 * to the parallel processor; Process waits for the showing component and only then asks for the
 * next state.
 */
using System.Collections;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public sealed class ShowingAsyncTransitionState(StatesContext statesContext, int sortOrder, AsyncOperation transitionStateAsyncOperation)
    : BaseState, IAsyncTransitionState
{
    private readonly ParallelProcessor _parallelProcessor = statesContext.parallelProcessor;
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly int _sortOrder = sortOrder;
    private readonly IShowingMenuComponent _showingMenuComponent = statesContext.showingMenuComponent;

    public void StartExecuteTransition() => _parallelProcessor.StartProcess(Process);

    /// <summary>
    /// Goes straight to the canvas; _sortOrder keeps the value the transition was made with.
    /// </summary>
    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);

    private IEnumerator Process()
    {
        yield return _showingMenuComponent.StartProcess(_sortOrder).WaitFinishedProcess();
        // The operation is not completed here but travels on with the change to ShownState.
        _menuStateChanger.SetNextState(new ShownState(statesContext), transitionStateAsyncOperation);
    }
}
