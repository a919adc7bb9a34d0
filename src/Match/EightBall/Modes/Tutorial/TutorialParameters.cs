/*
 * Gathers what the tutorial match is started with in one record that can't be reassigned after its
 * initializer has run. The compiler makes every creator set the required members.
 */
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Tutorial;
using Core.Configs.TableDifficulty;

namespace Client.Core.Modes;

public sealed record TutorialParameters : IBilliardParameters
{
    /// <summary>
    /// The one optional member: null when the creator leaves it out.
    /// </summary>
    public IReadOnlyList<IInputControllerDecoratorFactory>? inputControllerDecoratorFactories { get; init; }
    public required string tableVisualizationTemplatePath { get; init; }
    public required TableConfig tableConfig { get; init; }
    public required TableDifficulty tableDifficulty { get; init; }
    public required Context context { get; init; }
}
