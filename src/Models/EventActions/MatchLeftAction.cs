namespace Client.PlayerEventActions.Actions;

/// <summary>A match was lost while the player was away.</summary>
public sealed class MatchLeftAction : IAction;
