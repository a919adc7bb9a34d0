/*
 * Holds the match state a client starts from, with flags for a begun game and a reconnect.
 */
using Common.Matchmaking.Protocols.GameState;

namespace Common.Matchmaking.Protocols.ClientInitializer;

public sealed class GameStateContext
{
    public bool gameBegun;
    public bool isReconnecting;
    public DateTime initialTurnTimeStart;
    public required NewMatchState newMatchState;
}
