/*
 * Presents the match's assistant, if there is one, as flat read-only properties. Everything is
 * read through the context on each access, so a change there shows at once and nothing has to be
 * refreshed here.
 */
using Common.Core.Components.DataTypes;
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

public sealed class Component(AssistantContext context) : IModel
{
    public IModel model => this;

    public bool hasAssistant => context.assistant != null;
    public int energyValue => assistant.energyValue;
    public int maxEnergyValue => assistant.maxEnergyValue;
    public int additionalEnergyCount => assistant.additionalEnergyCount;
    public bool isEnoughCharge => assistant.isEnoughCharge;
    public int level => assistant.level;
    public Sprite abilityIcon => assistant.abilityIcon;
    public Sprite assistantBigIcon => assistant.assistantBigIcon;
    public string assistantLocalizedName => assistant.localizedName;

    /// <summary>
    /// The exclamation mark only quiets the compiler: without an assistant, the members that read
    /// through here throw a NullReferenceException, so check hasAssistant first.
    /// </summary>
    private AssistantContext.Assistant assistant => context.assistant!;
}
