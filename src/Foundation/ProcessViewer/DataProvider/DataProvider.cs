using QuarnMobile.Processes;

namespace QuarnMobile.ProcessViewer.DataProvider;

public interface IModel
{
    IReadOnlyDictionary<IProcessHandler, string> processHandlers { get; }
}

public interface IController
{
    void AddProcessHandler(IProcessHandler processHandler, string name);
    void RemoveProcessHandler(IProcessHandler processHandler);
}

/// <summary>Long-lived processes by display name, for diagnostics.</summary>
public sealed class DataProvider : IController, IModel
{
    private readonly Dictionary<IProcessHandler, string> _processHandlers = [];

    public IReadOnlyDictionary<IProcessHandler, string> processHandlers => _processHandlers;

    public void AddProcessHandler(IProcessHandler processHandler, string name) => _processHandlers.Add(processHandler, name);

    public void RemoveProcessHandler(IProcessHandler processHandler) => _processHandlers.Remove(processHandler);

    public void Deinitialize() => _processHandlers.Clear();
}

public static class StaticContainer
{
    // one game to a thread: tests run several side by side
    [ThreadStatic]
    public static IModel? model;
}
