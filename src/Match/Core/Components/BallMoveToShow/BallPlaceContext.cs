namespace Common.Core.Components.BallMoveToShow;

/// <summary>A ball appears.</summary>
public sealed class BallPlaceContext : BallMoveContext;
