/*
 * Carries an assistant's display data in plain fields; the name and icons are null until set.
 */
using Orvex;

namespace Client.Core;

public class MatchAssistant
{
    public string localizedName = null!;
    public Sprite assistantBigIcon = null!;
    public int energy;
    public int maxEnergy;
    public int additionalEnergyCount;
    public bool isEnoughCharge;
    public Sprite abilityIcon = null!;
    public int level;
}
