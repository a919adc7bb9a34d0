/*
 * Gives a menu its canvas handling and fills the show, hide, stash, unstash and ordering roles of
 * the menu system in one object. A request to show sets the order and enables the canvas, then
 * hands over to the subclass, either as a process or at once. Construct has to run before these
 * requests, since they use the canvas it finds.
 */
using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Processes;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.MenuSystem.DependenciesInjector;

namespace QuarnMobile.Ui.ActivityMenuComponents;

using AsyncOperation = AsyncOperation.AsyncOperation;

/// <summary>Sorts the canvas of its menu and switches it off while the menu is stashed; how the menu comes and goes is up to the subclass.</summary>
public abstract class CanvasActivityMenuComponent : BaseActivityMenuComponent, IShowingMenuComponent, IHidingMenuComponent,
    IStashingMenuComponent, IUnStashingMenuComponent, ICanvasOrderChangerMenuComponent
{
    [Injection]
    private ParallelProcessor _parallelProcessor = null!;
    private Canvas _canvas = null!;

    public sealed override IShowingMenuComponent showingMenuComponent => this;
    public sealed override IHidingMenuComponent hidingMenuComponent => this;
    public sealed override IStashingMenuComponent stashingMenuComponent => this;
    public sealed override IUnStashingMenuComponent unStashingMenuComponent => this;
    public sealed override ICanvasOrderChangerMenuComponent canvasOrderChangerMenuComponent => this;

    protected Canvas canvas => _canvas;

    /// <summary>
    /// An override has to call this one, or _canvas stays null; a menu without a canvas fails here
    /// and not at its first showing.
    /// </summary>
    public override void Construct() => _canvas = GetComponent<Canvas>() ?? throw new Exception($"{name} has no canvas");

    public void SetSortOrder(int sortOrder) => _canvas.sortOrder = sortOrder;

    IAsyncOperation IShowingMenuComponent.StartProcess(int sortOrder)
    {
        // Comes before the process starts, so the canvas is enabled while the subclass animates.
        SwitchOn(sortOrder);
        return Start(ShowProcess);
    }

    void IShowingMenuComponent.ExecuteImmediately(int sortOrder)
    {
        SwitchOn(sortOrder);
        ShowImmediately();
    }

    /// <summary>
    /// Hiding leaves the canvas enabled; the hidden look is the subclass's work, and stashing is
    /// what switches the canvas off.
    /// </summary>
    IAsyncOperation IHidingMenuComponent.StartProcess() => Start(HideProcess);

    void IHidingMenuComponent.ExecuteImmediately() => HideImmediately();

    void IStashingMenuComponent.ExecuteImmediately() => _canvas.enabled = false;

    void IUnStashingMenuComponent.ExecuteImmediately() => _canvas.enabled = true;

    protected abstract IEnumerator ShowProcess();

    protected abstract void ShowImmediately();

    protected abstract IEnumerator HideProcess();

    protected abstract void HideImmediately();

    /// <summary>The menu may have been stashed when it was last hidden.</summary>
    private void SwitchOn(int sortOrder)
    {
        SetSortOrder(sortOrder);
        _canvas.enabled = true;
    }

    private AsyncOperation Start(Func<IEnumerator> procedure)
    {
        var operation = new AsyncOperation();
        _parallelProcessor.StartProcess(Run);
        return operation;

        IEnumerator Run()
        {
            // The subclass's method is called here, once the process runs, and not by Start
            // itself. Its enumerator is yielded so that it plays to its end before the operation
            // is reported finished.
            yield return procedure();
            operation.SetFinished();
        }
    }
}
