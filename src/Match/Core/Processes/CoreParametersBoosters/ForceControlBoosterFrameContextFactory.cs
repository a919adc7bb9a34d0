using Common.Core.Common.Ui;
using Common.Core.Components.CoreParametersBooster;
using Orvex;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

public sealed class ForceControlBoosterFrameContextFactory(IModel coreParametersBoosterModel)
{
    public ForceControlBoosterFrameWidget.Context GetForceControlBoosterFrameWidgetContext() =>
        coreParametersBoosterModel.hasBooster
        && coreParametersBoosterModel.TryGetEffectView<FirstStrikeForceBuffEffect>(out var effect)
        && effect.isActive
            ? new() { isEffectActive = true, frameGradient = effect.buffBackgroundGradient }
            : new() { frameGradient = new Gradient(Color.White, Color.White) };
}
