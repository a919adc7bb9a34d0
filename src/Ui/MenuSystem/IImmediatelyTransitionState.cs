namespace QuarnMobile.Ui.MenuSystem;

public interface IImmediatelyTransitionState : ITransitionState
{
    void ExecuteTransitionImmediately();
}
