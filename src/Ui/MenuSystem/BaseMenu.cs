using Orvex;
using QuarnMobile.Processes;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem.DependenciesInjector;

namespace QuarnMobile.Ui.MenuSystem;

/// <summary>Stands on the root of every screen, dialog and panel. Menus also implement <see cref="IMenu"/>, with or without a context.</summary>
public abstract class BaseMenu : KelvoBehavior, IExample
{
    [Injection]
    private ParallelProcessor _parallelProcessor = null!;
    private MenuController _menuController = null!;
    private MenuStateMachine _stateMachine = null!;

    public IMenuController menuController => _menuController;

    public bool inTransition => _stateMachine.currentState is ITransitionState;

    /// <summary>Once for each instance, after its fields were injected.</summary>
    public void Construct()
    {
        var activity = GetComponent<BaseActivityMenuComponent>()
            ?? throw new Exception($"{GetType().Name} has no component that shows and hides it");
        activity.Construct();
        var repository = new MenuNextStateRepository();
        var context = new StatesContext(repository, _parallelProcessor, activity);
        _stateMachine = new MenuStateMachine(repository, new HiddenState(context));
        _menuController = new MenuController(_stateMachine);
    }

    /// <summary>For the gallery; menus that are empty without a context fill themselves here.</summary>
    public virtual void ShowExample() => GetComponent<SimpleAnimationController>()?.SetNormalizedTimeWithStop(1);
}

/// <summary>A menu that shows without being told anything.</summary>
public interface IMenu
{
    void Prepare();
}

/// <summary>A menu that is filled from a context each time before it shows.</summary>
public interface IMenu<in TContext>
{
    void Prepare(TContext context);
}
