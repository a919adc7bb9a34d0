/*
 * Tracks the level and points of each unlocked cue, next to the tables of upgrade costs and level
 * specifications. The server drives every change: a cue is unlocked, gains points, or is upgraded
 * by paying points. The state is written before the event, so handlers can read the new level and
 * points from cues.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.CuesProgression;

namespace Client.Player.CuesProgression;

public interface IModel
{
    /// <summary>Only the unlocked ones.</summary>
    IReadOnlyDictionary<string, CueProgressionServerContext> cues { get; }

    /// <summary>
    /// The cost tables are indexed by level, and a level index outside them throws.
    /// </summary>
    int GetPointsToUpgrade(string cueKey, int levelIndex);
    long GetSoftCurrencyToUpgrade(string cueKey, int levelIndex);
    CueLevelSpecification[] GetLevelSpecifications(string cueKey);
    CueLevelSpecification GetLevelSpecification(string cueKey, int levelIndex) => GetLevelSpecifications(cueKey)[levelIndex];
    int GetMaxLevelIndex(string cueKey) => GetLevelSpecifications(cueKey).Length - 1;
}

public interface IEvents
{
    /// <summary>
    /// The number is the initial level index here, but a number of points in the two events below.
    /// </summary>
    event Action<string, int>? onCueUnlocked;
    event Action<string, int>? onCuePointsAdded;
    event Action<string, int>? onCueUpgraded;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action<string, int>? onCueUnlocked;
    public event Action<string, int>? onCuePointsAdded;
    public event Action<string, int>? onCueUpgraded;

    public IReadOnlyDictionary<string, CueProgressionServerContext> cues => state.cues;

    public int GetPointsToUpgrade(string cueKey, int levelIndex) => state.cuesProgressions[cueKey].pointsToUpgrade[levelIndex];

    public long GetSoftCurrencyToUpgrade(string cueKey, int levelIndex) => state.cuesProgressions[cueKey].softCurrencyToUpgrade[levelIndex];

    public CueLevelSpecification[] GetLevelSpecifications(string cueKey) => state.cueLevelSpecifications[cueKey];

    void IClient.IReceiver.CueUnlocked(string cueKey, int initialLevelIndex)
    {
        // TryAdd leaves an existing entry alone, so a repeated unlock throws instead of resetting
        // the cue's level and points.
        if (!state.cues.TryAdd(cueKey, new() { levelIndex = initialLevelIndex }))
            throw new Exception("Cue already unlocked") { Data = { ["CueKey"] = cueKey } };
        onCueUnlocked?.Invoke(cueKey, initialLevelIndex);
    }

    void IClient.IReceiver.CuePointsAdded(string cueKey, int pointsAdded)
    {
        // Turns a missing cue into an exception that carries its key, before any points are
        // changed.
        var cue = cues.GetValueOrDefault(cueKey) ?? throw new Exception("Cue progression not found") { Data = { ["CueKey"] = cueKey } };
        cue.points += pointsAdded;
        onCuePointsAdded?.Invoke(cueKey, pointsAdded);
    }

    /// <summary>
    /// Moves up exactly one level and keeps the leftover points: level index 2 with 50 points and
    /// 30 subtracted becomes level index 3 with 20.
    /// </summary>
    void IClient.IReceiver.CueUpgraded(string cueKey, int pointsSubtracted)
    {
        cues[cueKey].levelIndex++;
        cues[cueKey].points -= pointsSubtracted;
        onCueUpgraded?.Invoke(cueKey, pointsSubtracted);
    }
}
