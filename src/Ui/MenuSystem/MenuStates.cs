/*
 * Defines what a menu can do at each point of its life, one class for each state. The resting
 * states HiddenState, ShownState and StashedState turn a request into a transition state; this has
 * the matching component do the work and then names the next resting state. Async transitions run
 * the component as a process and finish the caller's operation on arrival, while immediate ones
 * complete within the request. States are made anew for each change and share a StatesContext.
 * Anything a state doesn't override throws, so a menu that is still coming in can't be hidden.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

/// <summary>Refuses everything that a state does not allow by overriding it.</summary>
public abstract class BaseState
{
    public virtual IAsyncOperation StartShowMenu(int sortOrder) => throw CreateException();

    public virtual void ShowMenuImmediately(int sortOrder) => throw CreateException();

    public virtual void StashMenuImmediately() => throw CreateException();

    public virtual void UnStashMenuImmediately() => throw CreateException();

    public virtual IAsyncOperation StartHideMenu() => throw CreateException();

    public virtual void HideMenuImmediately() => throw CreateException();

    /// <summary>
    /// Overridden by the states between the start of a show and the end of a hide; HiddenState
    /// keeps the throw, and so does HidingImmediatelyTransitionState.
    /// </summary>
    public virtual void SetSortOrder(int sortOrder) => throw CreateException();

    public virtual void OnEnter() { }

    public virtual void OnExit() { }

    protected static Exception CreateException() => new("MenuSystem: invalid menu state");
}

/// <summary>
/// Passed on from state to state, so each new one reaches the same processor, changer and
/// components.
/// </summary>
public sealed class StatesContext(
    IMenuStateChanger menuStateChanger, ParallelProcessor parallelProcessor, BaseActivityMenuComponent activityMenuComponent)
{
    public IMenuStateChanger menuStateChanger { get; } = menuStateChanger;
    public ParallelProcessor parallelProcessor { get; } = parallelProcessor;
    /// <summary>
    /// The components are looked up through the activity component on each read; a state that keeps
    /// one in a field reads it when the state is created.
    /// </summary>
    public IShowingMenuComponent showingMenuComponent => activityMenuComponent.showingMenuComponent;
    public IHidingMenuComponent hidingMenuComponent => activityMenuComponent.hidingMenuComponent;
    public IStashingMenuComponent stashingMenuComponent => activityMenuComponent.stashingMenuComponent;
    public IUnStashingMenuComponent unStashingMenuComponent => activityMenuComponent.unStashingMenuComponent;
    public ICanvasOrderChangerMenuComponent canvasOrderChangerMenuComponent => activityMenuComponent.canvasOrderChangerMenuComponent;
}

public sealed class HiddenState(StatesContext statesContext) : BaseState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;

    public override IAsyncOperation StartShowMenu(int sortOrder)
    {
        // Made here and passed to the transition state, which hands it on with ShownState; the
        // caller holds it while the state it asked is already replaced.
        var operation = new AsyncOperation();
        _menuStateChanger.SetNextState(new ShowingAsyncTransitionState(statesContext, sortOrder, operation));
        return operation;
    }

    public override void ShowMenuImmediately(int sortOrder)
        => _menuStateChanger.SetNextState(new ShowingImmediatelyTransitionState(statesContext, sortOrder));
}

public sealed class ShowingAsyncTransitionState(StatesContext statesContext, int sortOrder, AsyncOperation transitionStateAsyncOperation)
    : BaseState, IAsyncTransitionState
{
    private readonly ParallelProcessor _parallelProcessor = statesContext.parallelProcessor;
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IShowingMenuComponent _showingMenuComponent = statesContext.showingMenuComponent;

    /// <summary>
    /// Called by ChangeState once this state is current and the slot is empty, so Process may name
    /// the successor even if it ends at once.
    /// </summary>
    public void StartExecuteTransition() => _parallelProcessor.StartProcess(Process);

    /// <summary>
    /// The new value goes straight to the canvas component; Process still passes on the
    /// constructor's sortOrder, which this parameter hides.
    /// </summary>
    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);

    private IEnumerator Process()
    {
        yield return _showingMenuComponent.StartProcess(sortOrder).WaitFinishedProcess();
        // The operation travels with the successor rather than being finished here, so it finishes
        // only after ShownState has been entered.
        _menuStateChanger.SetNextState(new ShownState(statesContext), transitionStateAsyncOperation);
    }
}

public sealed class ShowingImmediatelyTransitionState(StatesContext statesContext, int sortOrder) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IShowingMenuComponent _showingMenuComponent = statesContext.showingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _showingMenuComponent.ExecuteImmediately(sortOrder);
        // This re-enters ChangeState, so it comes last: ShownState is current when it returns.
        _menuStateChanger.SetNextState(new ShownState(statesContext));
    }

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}

/// <summary>
/// Accepts a hide, a stash and a sort order; a second show or an unstash throws.
/// </summary>
public sealed class ShownState(StatesContext statesContext) : BaseState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;

    public override void StashMenuImmediately() => _menuStateChanger.SetNextState(new StashingImmediatelyTransitionState(statesContext));

    public override IAsyncOperation StartHideMenu()
    {
        var operation = new AsyncOperation();
        _menuStateChanger.SetNextState(new HidingAsyncTransitionState(statesContext, operation));
        return operation;
    }

    public override void HideMenuImmediately() => _menuStateChanger.SetNextState(new HidingImmediatelyTransitionState(statesContext));

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}

public sealed class StashingImmediatelyTransitionState(StatesContext statesContext) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IStashingMenuComponent _stashingMenuComponent = statesContext.stashingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _stashingMenuComponent.ExecuteImmediately();
        _menuStateChanger.SetNextState(new StashedState(statesContext));
    }

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}

public sealed class StashedState(StatesContext statesContext) : BaseState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;

    public override void UnStashMenuImmediately() => _menuStateChanger.SetNextState(new UnStashingImmediatelyTransitionState(statesContext));

    /// <summary>
    /// A stashed menu can be hidden without coming back first, as when the current menu was stashed
    /// by hand; it can't be shown, only unstashed.
    /// </summary>
    public override IAsyncOperation StartHideMenu()
    {
        var operation = new AsyncOperation();
        _menuStateChanger.SetNextState(new HidingAsyncTransitionState(statesContext, operation));
        return operation;
    }

    public override void HideMenuImmediately() => _menuStateChanger.SetNextState(new HidingImmediatelyTransitionState(statesContext));

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}

public sealed class UnStashingImmediatelyTransitionState(StatesContext statesContext) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IUnStashingMenuComponent _unStashingMenuComponent = statesContext.unStashingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _unStashingMenuComponent.ExecuteImmediately();
        _menuStateChanger.SetNextState(new ShownState(statesContext));
    }

    public override void SetSortOrder(int sortOrder) => statesContext.canvasOrderChangerMenuComponent.SetSortOrder(sortOrder);
}

/// <summary>
/// While it runs the menu accepts only a sort order, which it may still need because the manager
/// keeps hiding menus on its stack.
/// </summary>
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
        // HiddenState is entered before the operation finishes, so whoever waited can show the
        // menu again at once.
        _menuStateChanger.SetNextState(new HiddenState(statesContext), transitionStateAsyncOperation);
    }
}

/// <summary>
/// Overrides no request, as it has given way to HiddenState by the time the caller regains control.
/// </summary>
public sealed class HidingImmediatelyTransitionState(StatesContext statesContext) : BaseState, IImmediatelyTransitionState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;
    private readonly IHidingMenuComponent _hidingMenuComponent = statesContext.hidingMenuComponent;

    public void ExecuteTransitionImmediately()
    {
        _hidingMenuComponent.ExecuteImmediately();
        _menuStateChanger.SetNextState(new HiddenState(statesContext));
    }
}

/// <summary>Marks the states in which a menu is neither shown nor hidden.</summary>
public interface ITransitionState;

public interface IAsyncTransitionState : ITransitionState
{
    /// <summary>
    /// Only starts the work; the state must name its successor itself when that is done, or the
    /// menu stays in transition.
    /// </summary>
    void StartExecuteTransition();
}

public interface IImmediatelyTransitionState : ITransitionState
{
    /// <summary>
    /// Must name the successor before returning, as the caller expects a resting state after an
    /// immediate request.
    /// </summary>
    void ExecuteTransitionImmediately();
}
