namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public interface IMenuNextStateRepository
{
    event Action? onNextStateContextSet;

    NextStateContext ConsumeNextStateContext();

    public sealed record NextStateContext(BaseState nextState, AsyncOperation? transitionStateAsyncOperation);
}
