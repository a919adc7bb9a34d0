using QuarnMobile.Processes;

namespace QuarnMobile.ProcessViewer.DataProvider;

/// <summary>Long-lived processes by display name, for diagnostics.</summary>
public sealed class DataProvider : IController, IModel
{
    private readonly Dictionary<IProcessHandler, string> _processHandlers = [];

    public IReadOnlyDictionary<IProcessHandler, string> processHandlers => _processHandlers;

    public void AddProcessHandler(IProcessHandler processHandler, string name) => _processHandlers.Add(processHandler, name);

    public void RemoveProcessHandler(IProcessHandler processHandler) => _processHandlers.Remove(processHandler);

    public void Deinitialize() => _processHandlers.Clear();
}
