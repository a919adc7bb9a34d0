/*
 * Centres rays 2.1 times the size of an energy cell, 63 for 30, in a box of just the cell's size,
 * so the glow spills over without widening the row.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>The light behind a piece of additional energy.</summary>
public sealed class EnergyElectricityEffect(float cellSize) : KelvoBehavior
{
    public EnergyElectricityEffect() : this(AssistantEnergyValue.Size) { }

    protected override Node Build() => Box(Parts.Rays(Palette.honey, cellSize * 2.1f).At(Anchor.Center)).Size(cellSize, cellSize);
}
