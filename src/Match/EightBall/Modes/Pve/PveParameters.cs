/*
 * Carries what a level starts with. BilliardPve looks the level up by pveName, so it has to match
 * a configured one; the decorators may stay null and the difficulty index defaults to 0.
 */
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Pve;

namespace Client.Core.Modes;

public sealed record PveParameters : IBilliardParameters
{
    public IReadOnlyList<IInputControllerDecoratorFactory>? inputControllerDecoratorFactories { get; init; }
    public required string tableVisualizationTemplatePath { get; init; }
    public required TableConfig tableConfig { get; init; }
    public int tableDifficultyIndex { get; init; }

    /// <summary>The level's.</summary>
    public required string pveName { get; init; }
    public required Context context { get; init; }
}
