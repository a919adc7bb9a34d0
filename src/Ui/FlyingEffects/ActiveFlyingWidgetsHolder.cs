/*
 * Tracks the effects in flight: takes a widget from the menu, starts it and gives it back when its
 * flight ends. Nothing here runs by itself, so ServiceUpdate has to be called regularly. Endings
 * go through StopWidget, so the finish callback runs after a cancellation as well as after an
 * arrival.
 */
using Common.CancellationToken;
using Common.Ui.Graphics.FlyingParticles;
using Orvex;

namespace Common.FlyingEffects;

/// <summary>The flights in progress.</summary>
public sealed class ActiveFlyingWidgetsHolder(FlyingEffectsMenu flyingEffectsMenu)
{
    private readonly List<FlyingWidgetInfo> _infos = [];

    public void StartWidgetFlyingAnimation(
        TargetFlyingParticlesParams flyingParticlesParams, FlyingEffectType type, Action? onFinished, ICancellationToken? cancellation)
    {
        var widgetType = GetType(type);
        var widget = flyingEffectsMenu.StartWidget(widgetType);
        _infos.Add(new FlyingWidgetInfo(widget, flyingParticlesParams.finishPosition, onFinished, cancellation, widgetType));
        widget.StartFlying(flyingParticlesParams);
    }

    /// <summary>Takes leave of those that have arrived or are called off, or whose target is gone.</summary>
    public void ServiceUpdate()
    {
        // Runs backwards because StopWidget removes the entry at i, which shifts only entries
        // already checked.
        for (var i = _infos.Count - 1; i >= 0; i--)
            if (_infos[i].widget.isFinished || _infos[i].cancellation?.IsCancellationRequested() == true || !_infos[i].target.sceneObject.activeInHierarchy)
                StopWidget(i);
    }

    /// <summary>
    /// The entry goes first and the callback comes last, so a callback that calls TryStopWidget for
    /// the same flight finds nothing and isn't run twice.
    /// </summary>
    public void StopWidget(int index)
    {
        var info = _infos[index];
        _infos.RemoveAt(index);
        info.widget.StopFlying();
        flyingEffectsMenu.StopWidget(info.widget, info.type);
        info.onFinished?.Invoke();
    }

    /// <summary>
    /// Does nothing when the widget has no flight here.
    /// </summary>
    public void TryStopWidget(TargetParticlesFlyingWidget widget)
    {
        var index = _infos.FindIndex(info => info.widget == widget);
        if (index >= 0)
            StopWidget(index);
    }

    /// <summary>
    /// Converts by number, which holds only while both enums keep the same values; an undefined
    /// number throws here, before a widget is taken.
    /// </summary>
    public static FlyingEffectsMenu.FlyingWidgetType GetType(FlyingEffectType type) => Enum.IsDefined(type)
        ? (FlyingEffectsMenu.FlyingWidgetType)type
        : throw new ArgumentOutOfRangeException(nameof(type), type, null);

    private sealed record FlyingWidgetInfo(
        TargetParticlesFlyingWidget widget, Transform target, Action? onFinished, ICancellationToken? cancellation, FlyingEffectsMenu.FlyingWidgetType type);
}
