/*
 * Stores the player's level and points for a single cue.
 */
namespace Common.GameplayProtocols.Player.CuesProgression;

public sealed class CueProgressionServerContext
{
    public int levelIndex;
    public int points;
}
