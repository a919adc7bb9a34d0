/*
 * Gathers cost and specification tables by cue key beside the player's own progress, so one key
 * reads all three.
 */
using Common.DataTypes;

namespace Common.GameplayProtocols.Player.CuesProgression;

public sealed class ServerContext
{
    public required Dictionary<string, CueProgression> cuesProgressions;
    public required Dictionary<string, CueLevelSpecification[]> cueLevelSpecifications;

    /// <summary>Only those that the player has unlocked.</summary>
    public required Dictionary<string, CueProgressionServerContext> cues;
}
