namespace Client.PlayerEventActions.Actions;

/// <summary>A match was lost while the player was away, or came to nothing.</summary>
public sealed record MatchLeftAction(bool isCalledOff) : IAction;
