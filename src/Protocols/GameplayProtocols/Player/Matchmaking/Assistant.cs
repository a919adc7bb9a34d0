/*
 * Describes an opponent's assistant; isEnoughCharge is stored, not computed here from the energy
 * values.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class Assistant
{
    public required string key;
    public int energyValue;
    public int maxEnergyValue;
    public bool isEnoughCharge;
    public int level;
    public required string abilityKey;
}
