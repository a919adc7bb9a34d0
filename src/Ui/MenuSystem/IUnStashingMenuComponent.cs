namespace QuarnMobile.Ui.MenuSystem;

public interface IUnStashingMenuComponent
{
    void ExecuteImmediately();
}
