namespace Common.GameplayProtocols.Player.ClientInitializer;

/// <summary>All of the player's state at login, one record a feature.</summary>
public sealed class ServerContext;
