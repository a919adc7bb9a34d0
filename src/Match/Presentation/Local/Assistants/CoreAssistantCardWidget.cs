using Common.Core.Pool8.UI;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Assistants;

/// <summary>Who helps a participant, and whether they have the energy for it.</summary>
public sealed class CoreAssistantCardWidget : KelvoBehavior
{
    private AssistantCardWidget _view;

    public void Prepare(MatchAssistant assistant) => _view.Prepare(new AssistantCardWidget.Context
    {
        localizedName = assistant.localizedName,
        assistantBigIcon = assistant.assistantBigIcon,
        energy = assistant.energy,
        maxEnergy = assistant.maxEnergy,
        additionalEnergyCount = assistant.additionalEnergyCount,
        isEnoughCharge = assistant.isEnoughCharge,
        abilityIcon = assistant.abilityIcon,
        level = assistant.level,
    });

    protected override Node Build() => New(out _view);
}
