/*
 * Keeps a stack of menus and gives each a canvas sort order by its place. A show takes a menu from
 * the pool, prepares it, brings it in and then stashes the one below; a hide unstashes the one
 * below first, hides the menu and returns it to the pool. Each covering StackItem remembers its
 * root, and _currentStackItem, not the end of the list, is what callers may hide or stash. They do
 * so with handlers from the result of a show, which are refused for any but the current menu.
 * MenuGroup divides the sort orders into blocks, and Run wraps show, process and hide.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

/// <summary>
/// Shows menus on top of each other. A menu that is covered is switched off once the new one stands, and on again before the new one leaves.
/// </summary>
public interface IMenuManager
{
    /// <summary>Some menu is still on its way in or out.</summary>
    bool inTransition { get; }

    void SetMenuGroup(MenuGroup.Model menuGroupModel);

    /// <summary>
    /// The result arrives once the menu stands and the one below is stashed; until then the caller
    /// has no handler to hide it with.
    /// </summary>
    IAsyncOperation<StartShowAsyncOperationResult<T>> StartShowMenu<T>() where T : BaseMenu, IMenu;

    StartShowAsyncOperationResult<T> ShowMenuImmediately<T>() where T : BaseMenu, IMenu;

    IAsyncOperation<StartShowAsyncOperationResult<T>> StartShowMenu<T, TContext>(TContext context) where T : BaseMenu, IMenu<TContext>;

    StartShowAsyncOperationResult<T> ShowMenuImmediately<T, TContext>(TContext context) where T : BaseMenu, IMenu<TContext>;

    IAsyncOperation StartHideCurrentMenu<T>(HideMenuHandler<T> hideMenuHandler) where T : BaseMenu;

    void HideCurrentMenuImmediately<T>(HideMenuHandler<T> hideMenuHandler) where T : BaseMenu;

    /// <summary>Keeps the current menu off, whatever is shown and hidden over it, until it is unstashed by hand.</summary>
    HandleUnStashMenuHandler<T> HandleStashCurrentMenuImmediately<T>(HandleStashMenuHandler<T> handleStashMenuHandler) where T : BaseMenu;

    void HandleUnStashCurrentMenuImmediately<T>(HandleUnStashMenuHandler<T> handleUnStashMenuHandler) where T : BaseMenu;
}

public sealed class MenuManager(ParallelProcessor parallelProcessor, IMenusPool menusPool, MenuGroup.Model menuGroupModel) : IMenuManager
{
    /// <summary>
    /// In the order shown. Items that are still hiding keep their place, so an index gives a sort
    /// order but not the current menu.
    /// </summary>
    private readonly List<StackItem> _stackItems = [];
    /// <summary>
    /// Null when no menu is left, and briefly while a show or hide swaps it.
    /// </summary>
    private StackItem? _currentStackItem;
    private MenuGroup.Model _menuGroupModel = menuGroupModel;

    public bool inTransition => _stackItems.Exists(item => item.menu.inTransition);

    public void SetMenuGroup(MenuGroup.Model menuGroupModel)
    {
        _menuGroupModel = menuGroupModel;
        RecalculateSortOrder();
    }

    public IAsyncOperation<StartShowAsyncOperationResult<T>> StartShowMenu<T>() where T : BaseMenu, IMenu
        => StartShow<T>(menu => menu.Prepare());

    public StartShowAsyncOperationResult<T> ShowMenuImmediately<T>() where T : BaseMenu, IMenu
        => ShowImmediately<T>(menu => menu.Prepare());

    public IAsyncOperation<StartShowAsyncOperationResult<T>> StartShowMenu<T, TContext>(TContext context) where T : BaseMenu, IMenu<TContext>
        => StartShow<T>(menu => menu.Prepare(context));

    public StartShowAsyncOperationResult<T> ShowMenuImmediately<T, TContext>(TContext context) where T : BaseMenu, IMenu<TContext>
        => ShowImmediately<T>(menu => menu.Prepare(context));

    public IAsyncOperation StartHideCurrentMenu<T>(HideMenuHandler<T> hideMenuHandler) where T : BaseMenu
    {
        // Validated and consumed here rather than in HideProcess, so a wrong or used handler
        // throws at the caller.
        ValidateMenuTypeWithCurrentMenu(hideMenuHandler);
        hideMenuHandler.Consume();
        var operation = new AsyncOperation();
        parallelProcessor.StartProcess(() => HideProcess(operation));
        return operation;
    }

    public void HideCurrentMenuImmediately<T>(HideMenuHandler<T> hideMenuHandler) where T : BaseMenu
    {
        ValidateMenuTypeWithCurrentMenu(hideMenuHandler);
        hideMenuHandler.Consume();
        var hidden = TakeCurrentStackItem()!;
        // The menu below comes back before this one goes, so no gap shows between them. The root
        // must also be read while the item still has its first state, as GetRoot throws for
        // HidingState.
        var next = UnStashRoot(hidden);
        hidden.menu.menuController.HideImmediately();
        hidden.state = new StackItem.HidingState();
        Remove(hidden);
        _currentStackItem = next;
    }

    public HandleUnStashMenuHandler<T> HandleStashCurrentMenuImmediately<T>(HandleStashMenuHandler<T> handleStashMenuHandler) where T : BaseMenu
    {
        ValidateMenuTypeWithCurrentMenu(handleStashMenuHandler);
        handleStashMenuHandler.Consume();
        // Sets the controller's flag, which makes StashRoot and UnStashRoot pass this menu over.
        // Say A is stashed here and B is shown and hidden over it: A stays off both times, is
        // current again after B, and only then passes validation in
        // HandleUnStashCurrentMenuImmediately.
        handleStashMenuHandler.menu.menuController.HandleStashImmediately();
        return new HandleUnStashMenuHandler<T>(handleStashMenuHandler.menu, handleStashMenuHandler);
    }

    public void HandleUnStashCurrentMenuImmediately<T>(HandleUnStashMenuHandler<T> handleUnStashMenuHandler) where T : BaseMenu
    {
        ValidateMenuTypeWithCurrentMenu(handleUnStashMenuHandler);
        handleUnStashMenuHandler.Consume();
        // Lets the same stash handler be used for another round; Reset throws if that handler
        // wasn't consumed.
        handleUnStashMenuHandler.handleStashMenuHandler.Reset();
        handleUnStashMenuHandler.menu.menuController.HandleUnStashImmediately();
    }

    private AsyncOperation<StartShowAsyncOperationResult<T>> StartShow<T>(Action<T> prepare) where T : BaseMenu
    {
        var operation = new AsyncOperation<StartShowAsyncOperationResult<T>>();
        parallelProcessor.StartProcess(() => ShowProcess(prepare, operation));
        return operation;
    }

    private IEnumerator ShowProcess<T>(Action<T> prepare, AsyncOperation<StartShowAsyncOperationResult<T>> operation) where T : BaseMenu
    {
        var item = Push(prepare, out var menu);
        var showing = menu.menuController.StartShow(CalculateSortOrder(_stackItems.Count - 1));
        // Set before the wait, so handlers of the menu below are refused while this one is still
        // coming in.
        _currentStackItem = item;
        yield return showing.WaitFinishedProcess();
        // Done only when the new menu stands, so the one below stays on during the transition. The
        // item still has its first state here, as its hide handler is only handed out by the next
        // line.
        StashRoot(item);
        operation.SetResult(CreateResult(menu));
    }

    private StartShowAsyncOperationResult<T> ShowImmediately<T>(Action<T> prepare) where T : BaseMenu
    {
        var item = Push(prepare, out var menu);
        menu.menuController.ShowImmediately(CalculateSortOrder(_stackItems.Count - 1));
        _currentStackItem = item;
        StashRoot(item);
        return CreateResult(menu);
    }

    private StackItem Push<T>(Action<T> prepare, out T menu) where T : BaseMenu
    {
        // Checked before anything is touched, so a refused show leaves the stack and the current
        // menu as they were. Menus still hiding count: with capacity 2, one shown and one hiding
        // menu leave no room.
        if (_stackItems.Count >= _menuGroupModel.menuGroupConfig.capacity)
            throw new Exception("Menu capacity overflow");
        var root = TakeCurrentStackItem();
        menu = menusPool.Get<T>();
        var item = GenerateNewStackItem(menu, root);
        menu.sceneObject.SetActive(true);
        prepare(menu);
        // Runs before the new item is added, because its menu is still hidden and HiddenState
        // throws on SetSortOrder; the new menu gets its order from the show itself. It also closes
        // gaps left by removed menus: with start 100 and step 10, if the menu at 110 has gone, the
        // one at 120 moves to 110 and the new one is shown at 120.
        RecalculateSortOrder();
        _stackItems.Add(item);
        return item;
    }

    private IEnumerator HideProcess(AsyncOperation operation)
    {
        var hidden = TakeCurrentStackItem()!;
        var next = UnStashRoot(hidden);
        var hiding = hidden.menu.menuController.StartHide();
        // The item no longer points to its root, which is current from the next line on, so a new
        // menu can be shown over the root while this one is still leaving.
        hidden.state = new StackItem.HidingState();
        _currentStackItem = next;
        yield return hiding.WaitFinishedProcess();
        Remove(hidden);
        operation.SetFinished();
    }

    private void Remove(StackItem item)
    {
        item.menu.sceneObject.SetActive(false);
        menusPool.Return(item.menu);
        _stackItems.Remove(item);
    }

    private StackItem? TakeCurrentStackItem()
    {
        var item = _currentStackItem;
        _currentStackItem = null;
        return item;
    }

    /// <summary>
    /// The switch is on the root's state: no root gives the bottom of the stack, a root at the
    /// bottom or itself above another gives a covering item, and a hiding root throws.
    /// </summary>
    private static StackItem GenerateNewStackItem(BaseMenu menu, StackItem? rootStackItem) => new(menu, rootStackItem?.state switch
    {
        null => new StackItem.StartStackState(),
        StackItem.StartStackState or StackItem.StashingRootMenuState => new StackItem.StashingRootMenuState(rootStackItem),
        _ => throw new ArgumentOutOfRangeException(nameof(rootStackItem)),
    });

    private static StackItem? GetRoot(StackItem item) => item.state switch
    {
        StackItem.StartStackState => null,
        StackItem.StashingRootMenuState state => state.rootStackItem,
        _ => throw new ArgumentOutOfRangeException(nameof(item)),
    };

    private static void StashRoot(StackItem item)
    {
        // A menu stashed by hand is already in StashedState, which would throw on a second stash.
        if (GetRoot(item)?.menu.menuController is { isHandleStashActivated: false } root)
            root.StashImmediately();
    }

    private static StackItem? UnStashRoot(StackItem item)
    {
        var root = GetRoot(item);
        if (root?.menu.menuController is { isHandleStashActivated: false } controller)
            controller.UnStashImmediately();
        // Returned even if it stays stashed by hand, as it becomes the current item either way.
        return root;
    }

    private static StartShowAsyncOperationResult<T> CreateResult<T>(T menu) where T : BaseMenu
        => new(menu, new HandleStashMenuHandler<T>(menu), new HideMenuHandler<T>(menu));

    private int CalculateSortOrder(int stackIndex)
        => _menuGroupModel.startingSortOrder + stackIndex * _menuGroupModel.menuGroupConfig.menuSortOrderStep;

    private void RecalculateSortOrder()
    {
        for (var i = 0; i < _stackItems.Count; i++)
            _stackItems[i].menu.menuController.SetSortOrder(CalculateSortOrder(i));
    }

    private void ValidateMenuTypeWithCurrentMenu<T>(BaseMenuHandler<T> handler) where T : BaseMenu
    {
        // Compares the menus and not their types, so another menu of the same class is refused, as
        // is any handler while nothing is current.
        if (_currentStackItem?.menu != handler.menu)
            throw new Exception("MenuSystem: Current and target menus is not equals")
            {
                Data =
                {
                    ["CurrentMenuType"] = _currentStackItem?.menu.GetType().FullName,
                    ["TargetHideMenuType"] = typeof(T).FullName,
                },
            };
    }

    private sealed class StackItem(BaseMenu menu, StackItem.IState state)
    {
        public BaseMenu menu { get; } = menu;
        public IState state { get; set; } = state;

        public interface IState;

        public sealed record StartStackState : IState;

        /// <summary>The menu stands over another one, which is off meanwhile.</summary>
        public sealed record StashingRootMenuState(StackItem rootStackItem) : IState;

        public sealed record HidingState : IState;
    }
}

public static class MenuManagerExtensions
{
    /// <summary>Shows a menu, runs a process with it once it stands, and hides it.</summary>
    /// <param name="waitsForHiding">Otherwise it ends as the menu begins to leave.</param>
    public static IEnumerator Run<T, TContext>(this IMenuManager menuManager, TContext context, Func<T, IEnumerator> process, bool waitsForHiding = true)
        where T : BaseMenu, IMenu<TContext>
        => Run(menuManager, () => menuManager.StartShowMenu<T, TContext>(context), process, waitsForHiding);

    public static IEnumerator Run<T>(this IMenuManager menuManager, Func<T, IEnumerator> process, bool waitsForHiding = true)
        where T : BaseMenu, IMenu
        => Run(menuManager, menuManager.StartShowMenu<T>, process, waitsForHiding);

    private static IEnumerator Run<T>(
        IMenuManager menuManager, Func<IAsyncOperation<StartShowAsyncOperationResult<T>>> show, Func<T, IEnumerator> process, bool waitsForHiding)
        where T : BaseMenu
    {
        var showing = show();
        yield return showing.WaitFinishedProcess();
        yield return process(showing.result.menu);
        var hiding = menuManager.StartHideCurrentMenu(showing.result.hideMenuHandler);
        if (waitsForHiding)
            yield return hiding.WaitFinishedProcess();
    }
}

/// <summary>Each group of menus owns a block of canvas sort orders, so all its menus stand over those of the groups before it.</summary>
public static class MenuGroup
{
    public sealed class Config
    {
        public int menuSortOrderStep { get; init; }

        /// <summary>The most menus on the group's stack, those that are still hiding included.</summary>
        public int capacity { get; init; }

        /// <summary>
        /// With step 10 and capacity 3 the block is 30 wide: a group from 0 uses 0, 10 and 20, and
        /// the next begins at 30.
        /// </summary>
        public int groupSortOrderStep => menuSortOrderStep * capacity;
    }

    public sealed record Model(Config menuGroupConfig, int startingSortOrder);

    public sealed class System
    {
        private readonly Dictionary<string, Model> _groups = [];

        /// <summary>The groups lie over each other in the order of the dictionary.</summary>
        public System(Dictionary<string, Config> groupConfigs)
        {
            var startingSortOrder = 0;
            foreach (var (name, config) in groupConfigs)
            {
                _groups.Add(name, new Model(config, startingSortOrder));
                startingSortOrder += config.groupSortOrderStep;
            }
        }

        public IReadOnlyDictionary<string, Model> groups => _groups;
    }
}
