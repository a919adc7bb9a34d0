/*
 * Lets the match read a participant's assistant without changing it; callers ask isAssistantInDeck
 * before they touch any other member.
 */
using Orvex;

namespace Common.Core.Pool8Match.Participant.Assistant;

public interface IModel
{
    /// <summary>All other members need an assistant.</summary>
    bool isAssistantInDeck { get; }
    bool isEnoughCharge { get; }
    string assistantKey { get; }
    string localizedName { get; }
    Sprite assistantBigIcon { get; }
    int energy { get; }
    int maxEnergy { get; }
    int additionalEnergyCount { get; }
    AssistantContext.Ability ability { get; }
    int level { get; }
}
