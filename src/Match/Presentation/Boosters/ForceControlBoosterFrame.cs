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

/// <summary>Frames a participant's force control while the booster adds to the force.</summary>
public sealed class ForceControlBoosterFrameRefresher
{
    private readonly IForceControlBoosterFrameWidget _forceControlBoosterFrameWidget;
    private readonly IEvents _coreParametersBoosterEvents;
    private readonly ForceControlBoosterFrameContextFactory _forceControlBoosterFrameContextFactory;
    private bool _isDirty;

    public ForceControlBoosterFrameRefresher(IForceControlBoosterFrameWidget forceControlBoosterFrameWidget,
        IEvents coreParametersBoosterEvents, ForceControlBoosterFrameContextFactory forceControlBoosterFrameContextFactory)
    {
        _forceControlBoosterFrameWidget = forceControlBoosterFrameWidget;
        _coreParametersBoosterEvents = coreParametersBoosterEvents;
        _forceControlBoosterFrameContextFactory = forceControlBoosterFrameContextFactory;
        _coreParametersBoosterEvents.onEffectActiveChanged += OnEffectActiveChanged;
    }

    public void Deinitialize() => _coreParametersBoosterEvents.onEffectActiveChanged -= OnEffectActiveChanged;

    public void Tick()
    {
        if (!_isDirty)
            return;
        _forceControlBoosterFrameWidget.Prepare(_forceControlBoosterFrameContextFactory.GetForceControlBoosterFrameWidgetContext());
        _isDirty = false;
    }

    private void OnEffectActiveChanged(Type effect, bool isActive) => _isDirty |= effect == typeof(FirstStrikeForceBuffEffect);
}
