using System.Collections;
using System.Reflection;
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
            .SelectMany(GetOwners)
            .Where(name => name.Contains("Scenario"))
            .ToArray();
        return string.Join(',', names.Where((name, index) => index == 0 || name != names[index - 1]));
    }

    /// <summary>A dialog's flow is often only a lambda, which the procedure that shows the dialog was handed.</summary>
    private static IEnumerable<string> GetOwners(IEnumerator procedure) => procedure.GetType()
        .GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
        .Select(field => (field.GetValue(procedure) as Delegate)?.Method.DeclaringType)
        .Prepend(procedure.GetType())
        .Select(GetWrittenName);

    /// <summary>The compiler's own classes have a bracket in their names.</summary>
    private static string GetWrittenName(Type? type)
    {
        while (type?.Name.StartsWith('<') == true)
            type = type.DeclaringType;
        return type?.Name ?? "";
    }
}
