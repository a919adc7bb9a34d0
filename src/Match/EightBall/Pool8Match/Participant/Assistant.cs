/*
 * Gives the match a read-only view of a participant's assistant, who may be missing.
 * ParticipantComponent copies nothing: each property reads the AssistantContext anew, so later
 * changes to it show at once.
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

/// <summary>
/// Takes null for a participant without an assistant.
/// </summary>
public sealed class ParticipantComponent(AssistantContext? assistant) : IModel
{
    public bool isAssistantInDeck => assistant != null;
    /// <summary>
    /// The exclamation mark only silences the compiler: without an assistant, this and the
    /// properties below throw a NullReferenceException. Check isAssistantInDeck first.
    /// </summary>
    public bool isEnoughCharge => assistant!.isEnoughCharge;
    public string assistantKey => assistant!.assistantKey;
    public string localizedName => assistant!.localizedName;
    public Sprite assistantBigIcon => assistant!.assistantBigIcon;
    public int energy => assistant!.energy;
    public int maxEnergy => assistant!.maxEnergy;
    public int additionalEnergyCount => assistant!.additionalEnergyCount;
    public AssistantContext.Ability ability => assistant!.ability;
    public int level => assistant!.level;
}
