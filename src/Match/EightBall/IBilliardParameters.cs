using Common.Core.Configuration.Table;
using Common.Core.Input;

namespace Client.Core;

/// <summary>What a table on the device is built from. The class says which game is played on it.</summary>
public interface IBilliardParameters
{
    /// <summary>Wrap the match's input controllers, a later one around an earlier one.</summary>
    IReadOnlyList<IInputControllerDecoratorFactory>? inputControllerDecoratorFactories { get; }

    string tableVisualizationTemplatePath { get; }

    TableConfig tableConfig { get; }
}
