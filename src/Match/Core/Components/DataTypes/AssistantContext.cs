/*
 * Carries an optional assistant with its energy, level, name and icons; the object references must
 * be filled by whoever creates it.
 */
using Orvex;

namespace Common.Core.Components.DataTypes;

public class AssistantContext
{
    public Assistant? assistant;

    public class Assistant
    {
        public int energyValue;
        public int maxEnergyValue;
        public int additionalEnergyCount;
        public bool isEnoughCharge;
        public int level;
        public string localizedName = null!;
        public Sprite assistantBigIcon = null!;
        public Sprite abilityIcon = null!;
    }
}
