using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public sealed class HiddenState(StatesContext statesContext) : BaseState
{
    private readonly IMenuStateChanger _menuStateChanger = statesContext.menuStateChanger;

    public override IAsyncOperation StartShowMenu(int sortOrder)
    {
        var operation = new AsyncOperation();
        _menuStateChanger.SetNextState(new ShowingAsyncTransitionState(statesContext, sortOrder, operation));
        return operation;
    }

    public override void ShowMenuImmediately(int sortOrder)
        => _menuStateChanger.SetNextState(new ShowingImmediatelyTransitionState(statesContext, sortOrder));
}
