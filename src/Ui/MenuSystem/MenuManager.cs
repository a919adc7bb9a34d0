using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public sealed class MenuManager(ParallelProcessor parallelProcessor, IMenusPool menusPool, MenuGroup.Model menuGroupModel) : IMenuManager
{
    private readonly List<StackItem> _stackItems = [];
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
        handleStashMenuHandler.menu.menuController.HandleStashImmediately();
        return new HandleUnStashMenuHandler<T>(handleStashMenuHandler.menu, handleStashMenuHandler);
    }

    public void HandleUnStashCurrentMenuImmediately<T>(HandleUnStashMenuHandler<T> handleUnStashMenuHandler) where T : BaseMenu
    {
        ValidateMenuTypeWithCurrentMenu(handleUnStashMenuHandler);
        handleUnStashMenuHandler.Consume();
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
        _currentStackItem = item;
        yield return showing.WaitFinishedProcess();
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
        if (_stackItems.Count >= _menuGroupModel.menuGroupConfig.capacity)
            throw new Exception("Menu capacity overflow");
        var root = TakeCurrentStackItem();
        menu = menusPool.Get<T>();
        var item = GenerateNewStackItem(menu, root);
        menu.sceneObject.SetActive(true);
        prepare(menu);
        RecalculateSortOrder();
        _stackItems.Add(item);
        return item;
    }

    private IEnumerator HideProcess(AsyncOperation operation)
    {
        var hidden = TakeCurrentStackItem()!;
        var next = UnStashRoot(hidden);
        var hiding = hidden.menu.menuController.StartHide();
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
        if (GetRoot(item)?.menu.menuController is { isHandleStashActivated: false } root)
            root.StashImmediately();
    }

    private static StackItem? UnStashRoot(StackItem item)
    {
        var root = GetRoot(item);
        if (root?.menu.menuController is { isHandleStashActivated: false } controller)
            controller.UnStashImmediately();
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
