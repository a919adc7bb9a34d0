using QuarnMobile.AsyncOperation;

namespace QuarnMobile.Ui.MenuSystem;

public interface IShowingMenuComponent
{
    /// <summary>Finished when the show animation has ended.</summary>
    IAsyncOperation StartProcess(int sortOrder);

    void ExecuteImmediately(int sortOrder);
}
