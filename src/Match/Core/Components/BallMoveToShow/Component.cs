/*
 * A single slot for the move to show: Set overwrites it, reading leaves it, and SetShown empties
 * it.
 */
namespace Common.Core.Components.BallMoveToShow;

public sealed class Component : IModel, IController
{
    private BallMoveContext? _ballMoveContext;

    public bool HasMoveContext() => _ballMoveContext != null;

    public BallMoveContext? GetMoveContext() => _ballMoveContext;

    public void Set(BallMoveContext context) => _ballMoveContext = context;

    public void SetShown() => _ballMoveContext = null;
}
