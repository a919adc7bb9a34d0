using QuarnMobile.Processes;

namespace QuarnMobile.ProcessViewer.DataProvider;

public interface IController
{
    void AddProcessHandler(IProcessHandler processHandler, string name);
    void RemoveProcessHandler(IProcessHandler processHandler);
}
