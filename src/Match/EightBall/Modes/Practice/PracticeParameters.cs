/*
 * Carries what a practice table starts with. The required members must be set on creation; the
 * decorators may stay null and the difficulty index defaults to 0.
 */
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Practice;

namespace Client.Core.Modes;

public sealed record PracticeParameters : IBilliardParameters
{
    public IReadOnlyList<IInputControllerDecoratorFactory>? inputControllerDecoratorFactories { get; init; }
    public required string tableVisualizationTemplatePath { get; init; }
    public required TableConfig tableConfig { get; init; }
    public int tableDifficultyIndex { get; init; }
    public required Context context { get; init; }
}
