namespace Common.Core.Components.BallMoveToShow;

/// <summary>A ball disappears.</summary>
public sealed class BallRemoveContext : BallMoveContext;
