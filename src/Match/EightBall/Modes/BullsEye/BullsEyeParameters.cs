/*
 * Carries what one bull's-eye table starts with. The required members must be set on creation, the
 * decorators may stay null, and the preferences are followed while the mode runs.
 */
using Common.Core.BullsEye;
using Common.Core.Configuration.Table;
using Common.Core.Input;

namespace Client.Core.Modes;

public sealed record BullsEyeParameters : IBilliardParameters
{
    public IReadOnlyList<IInputControllerDecoratorFactory>? inputControllerDecoratorFactories { get; init; }
    public required string tableVisualizationTemplatePath { get; init; }
    public required TableConfig tableConfig { get; init; }
    public required Context context { get; init; }
    public required IMatchControlPreferences matchControlPreferences { get; init; }
}
