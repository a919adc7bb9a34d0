namespace Common.Matchmaking.Configs.BallPositions;

/// <summary>A rack in the numbers of the physics.</summary>
public abstract class BaseConfig;
