/*
 * Snapshot of the assistant a player brings to the match, with its energy, level and ability.
 */
namespace Common.Matchmaking.Protocols.Assistant;

public sealed class ServerContext
{
    /// <summary>
    /// Null when the player has none.
    /// </summary>
    public Assistant? assistant;

    public sealed class Assistant
    {
        public required string key;
        public int energyValue;
        public int maxEnergyValue;
        public int additionalEnergyCount;
        public bool isEnoughCharge;
        public int level;
        public required string abilityKey;
    }
}
