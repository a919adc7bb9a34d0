/*
 * Shows energy as a row of icons, the basic units first and the added ones after a plus sign. Both
 * rows are filled from the same prefab, and the energy lights them as one sequence from left to
 * right.
 */
using Art.Theme;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.Assistants;

/// <summary>An assistant's energy, the part that was added to it behind the rest.</summary>
public sealed class CoreAssistantEnergyWidget : KelvoBehavior
{
    private SceneObject _additionalEnergyGo;
    private CoreAssistantEnergyValue _energyValuePrefab;
    private RectTransform _energyValuesRoot;
    private RectTransform _additionalEnergyRoot;

    public void Prepare(int energy, int maxEnergy, int additionalEnergyCount)
    {
        // The maximum includes the added units. With a maximum of 5, 2 added and energy 4, the
        // basic row has 3 icons, all lit; of the added ones the first is lit (3 + 0 < 4), the
        // second isn't (3 + 1 < 4 fails).
        var basicCount = maxEnergy - additionalEnergyCount;
        _energyValuesRoot.ResizeGrid(_energyValuePrefab, basicCount, (value, i) => value.Prepare(i < energy));
        _additionalEnergyGo.SetActive(additionalEnergyCount > 0);
        if (additionalEnergyCount > 0)
            _additionalEnergyRoot.ResizeGrid(_energyValuePrefab, additionalEnergyCount, (value, i) => value.Prepare(basicCount + i < energy));
    }

    protected override Node Build()
    {
        Original(out _energyValuePrefab);
        return Row(
            Row().Spacing(Space.Tiny).As(out _energyValuesRoot),
            Row(Parts.Sign("plus", 18), Row().Spacing(Space.Tiny).As(out _additionalEnergyRoot)).Spacing(Space.Tiny).As(out _additionalEnergyGo))
        .Spacing(Space.Small);
    }
}
