namespace QuarnMobile.Ui.MenuSystem;

public interface IAsyncTransitionState : ITransitionState
{
    void StartExecuteTransition();
}
