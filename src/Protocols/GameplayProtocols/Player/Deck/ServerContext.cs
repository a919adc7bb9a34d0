/*
 * Records the deck by key; only the cue is required.
 */
namespace Common.GameplayProtocols.Player.Deck;

public sealed class ServerContext
{
    public required string cueKey;
    public string? assistantKey;
    public string? coreParametersBoosterKey;
}
