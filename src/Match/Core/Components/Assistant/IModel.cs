/*
 * Describes the assistant for readers, who have to ask hasAssistant before they touch anything
 * else.
 */
using Orvex;

namespace Common.Core.Components.Assistant;

public interface IModel
{
    /// <summary>All other members need an assistant.</summary>
    bool hasAssistant { get; }
    int energyValue { get; }
    int maxEnergyValue { get; }
    int additionalEnergyCount { get; }
    bool isEnoughCharge { get; }
    int level { get; }
    Sprite abilityIcon { get; }
    Sprite assistantBigIcon { get; }
    string assistantLocalizedName { get; }
}
