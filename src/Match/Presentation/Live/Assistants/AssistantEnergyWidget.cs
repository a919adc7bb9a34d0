/*
 * Shows energy as two rows of cells, the ordinary ones and, after a plus sign, the additional
 * ones. Refresh resizes both rows from templates made in Build and lights as many cells as there
 * is energy, ordinary cells first. Each lit additional cell also gets an electricity effect behind
 * it.
 */
using Art.Theme;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>An assistant's energy, the part that was added to it behind the rest.</summary>
public sealed class AssistantEnergyWidget : KelvoBehavior
{
    private SceneObject _additionalEnergyContainerGo;
    private AssistantEnergyValue _assistantEnergyValuePrefab;
    private EnergyElectricityEffect _electricityEffectPrefab;
    private RectTransform _electricityEffectRoot;
    private RectTransform _energyValuesRoot;
    private RectTransform _additionalEnergyRoot;

    public void Refresh(int energy, int maxEnergy, int additionalEnergyCount)
    {
        // Additional energy is part of the maximum: with energy 4, maximum 5 and 2 additional,
        // there are 3 ordinary cells, all lit.
        _energyValuesRoot.ResizeGrid(_assistantEnergyValuePrefab, maxEnergy - additionalEnergyCount, (cell, i) => cell.Refresh(i < energy));
        _additionalEnergyContainerGo.SetActive(additionalEnergyCount > 0);
        if (additionalEnergyCount <= 0)
            return;
        // What remains after the ordinary cells: 4 + 2 - 5 = 1 lit of 2. With energy 2 the sum is
        // -1, and Max makes it 0.
        var lit = Math.Max(energy + additionalEnergyCount - maxEnergy, 0);
        _additionalEnergyRoot.ResizeGrid(_assistantEnergyValuePrefab, additionalEnergyCount, (cell, i) => cell.Refresh(i < lit));
        _electricityEffectRoot.ResizeGrid(_electricityEffectPrefab, lit);
    }

    protected override Node Build()
    {
        Original(out _assistantEnergyValuePrefab);
        Original(out _electricityEffectPrefab);
        return Row(
                Row().Spacing(Space.Tiny).As(out _energyValuesRoot),
                Row(
                    Parts.Sign("plus", 18),
                    Stack(
                        Row().Spacing(Space.Tiny).Align(Anchor.Left).Fill().As(out _electricityEffectRoot),
                        Row().Spacing(Space.Tiny).As(out _additionalEnergyRoot)))
                .Spacing(Space.Tiny).As(out _additionalEnergyContainerGo))
            .Spacing(Space.Small);
    }
}
