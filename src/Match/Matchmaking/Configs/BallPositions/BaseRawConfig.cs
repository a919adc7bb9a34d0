namespace Common.Matchmaking.Configs.BallPositions;

/// <summary>A rack as the files hold it; each names its kind.</summary>
public abstract class BaseRawConfig;
