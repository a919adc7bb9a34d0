using QuarnMobile.Processes;

namespace Client.Services.Analytics.ScenariosStackProvider;

public interface IModel
{
    /// <summary>The running scenarios, outermost first, joined by commas.</summary>
    string GetScenariosStack();
}

public interface IController
{
    void SetProcessHandler(IProcessHandler processHandler);
}

public sealed class ScenariosStackProvider : IModel, IController
{
    private IProcessHandler? _processHandler;

    public void SetProcessHandler(IProcessHandler processHandler) => _processHandler = processHandler;

    public string GetScenariosStack()
    {
        var names = (_processHandler?.GetEnumeratorsStack() ?? [])
            .Reverse()
            .Select(procedure => procedure.GetType().DeclaringType?.Name ?? "")
            .Where(name => name.Contains("Scenario"))
            .ToArray();
        return string.Join(',', names.Where((name, index) => index == 0 || name != names[index - 1]));
    }
}
