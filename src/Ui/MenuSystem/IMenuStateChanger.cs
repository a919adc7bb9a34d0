namespace QuarnMobile.Ui.MenuSystem;

using AsyncOperation = AsyncOperation.AsyncOperation;

public interface IMenuStateChanger
{
    /// <summary>The operation is finished once the state has been entered.</summary>
    void SetNextState(BaseState nextState, AsyncOperation? transitionStateAsyncOperation = null);
}
