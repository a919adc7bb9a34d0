using Common.Core.Common.Ui;
using Common.Core.Components.CoreParametersBooster;
using Common.DataTypes;
using Buff = Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

/// <summary>The percentages follow the aim.</summary>
public sealed class PredictBuffsImpactCollectionRefresher(
    ICoreParametersBuffsImpactCollectionWidget buffsImpactCollectionWidget, IModel coreParametersBoosterModel,
    PredictBuffsImpactCollectionContextFactory predictBuffsImpactCollectionFactory)
{
    private readonly Buff[] _buffs = coreParametersBoosterModel.GetBuffsByType(BoosterEffectImpactType.Predict) ?? [];

    public void Tick()
    {
        for (var i = 0; i < _buffs.Length; i++)
        {
            buffsImpactCollectionWidget.buffImpactWidgets[i].SetImpactValueText(
                predictBuffsImpactCollectionFactory.GetBuffImpactValueText(_buffs[i]));
        }
    }
}
