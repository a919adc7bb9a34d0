/*
 * Holds at most one ball move that waits to be shown. The sender calls Set, the display reads the
 * context and tells by its type whether a ball appears or disappears, and SetShown then empties
 * the slot.
 */
using System.Numerics;

namespace Common.Core.Components.BallMoveToShow;

public abstract class BallMoveContext
{
    /// <summary>On the table, in the physics' plane.</summary>
    public Vector2 position;
    public string ballViewId = null!;
}

/// <summary>A ball appears.</summary>
public sealed class BallPlaceContext : BallMoveContext;

/// <summary>A ball disappears.</summary>
public sealed class BallRemoveContext : BallMoveContext;

public interface IModel
{
    bool HasMoveContext();
    BallMoveContext? GetMoveContext();
}

public interface IController
{
    void Set(BallMoveContext context);
    void SetShown();
}

public sealed class Component : IModel, IController
{
    private BallMoveContext? _ballMoveContext;

    public bool HasMoveContext() => _ballMoveContext != null;

    /// <summary>
    /// Reading does not clear the move; it stays until SetShown.
    /// </summary>
    public BallMoveContext? GetMoveContext() => _ballMoveContext;

    /// <summary>
    /// Replaces a move that has not been shown yet, as there is no queue.
    /// </summary>
    public void Set(BallMoveContext context) => _ballMoveContext = context;

    public void SetShown() => _ballMoveContext = null;
}
