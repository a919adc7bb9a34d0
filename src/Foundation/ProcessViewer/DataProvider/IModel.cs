using QuarnMobile.Processes;

namespace QuarnMobile.ProcessViewer.DataProvider;

public interface IModel
{
    IReadOnlyDictionary<IProcessHandler, string> processHandlers { get; }
}
