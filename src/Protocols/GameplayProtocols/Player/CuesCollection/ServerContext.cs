/*
 * Holds the known cues by key, with two key lists marking which are owned and which are unwatched.
 */
namespace Common.GameplayProtocols.Player.CuesCollection;

public sealed class ServerContext
{
    public required Dictionary<string, CueServerContext> allCues;
    public required List<string> ownedCueKeys;
    public required List<string> unwatchedCueKeys;
}
