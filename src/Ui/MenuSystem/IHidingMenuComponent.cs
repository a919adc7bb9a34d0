using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

public interface IHidingMenuComponent
{
    /// <summary>Finished when the hide animation has ended.</summary>
    IAsyncOperation StartProcess();

    void ExecuteImmediately();
}
