using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>The light behind a piece of additional energy.</summary>
public sealed class EnergyElectricityEffect : KelvoBehavior
{
    protected override Node Build() => Box(Parts.Rays(Palette.honey, 64).At(Anchor.Center)).Size(AssistantEnergyValue.Size, AssistantEnergyValue.Size);
}
