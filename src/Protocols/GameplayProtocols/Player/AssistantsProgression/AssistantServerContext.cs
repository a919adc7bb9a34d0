/*
 * Describes an assistant's progress: its stages and ability are required from the start, while
 * points and claimed rewards sit in a nullable State.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.AssistantsProgression;

public sealed class AssistantServerContext
{
    /// <summary>None until the assistant is unlocked.</summary>
    public State? state;

    public required Stage[] stages;
    public required BaseAbility ability;

    public sealed class State
    {
        public int points;
        public int lastWatchedPoints;
        /// <summary>
        /// Claims are kept by index, so reordering the rewards would change what they refer to.
        /// </summary>
        public required HashSet<int> rewardsClaimedIndexes;
    }

    public sealed class Stage
    {
        public int pointsToUnlock;
        public required IClientGood reward;
    }
}
