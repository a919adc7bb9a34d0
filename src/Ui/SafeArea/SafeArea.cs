using System.Numerics;
using Orvex;

namespace QuarnMobile.Ui.SafeArea;

/// <summary>Keeps its object within the part of the screen that no notch or rounded corner cuts off.</summary>
public sealed class SafeArea : KelvoBehavior
{
    private Rect _safeArea;
    private Vector2 _screenSize;

    /// <summary>For what may lie below the bar at the lower edge of such a phone.</summary>
    public bool ignoreIosBottom { get; init; }

    protected override void OnCreated() => Recalc();

    protected override void OnUpdate()
    {
        if (_screenSize != engine.screenSize || _safeArea != engine.device.GetSafeArea(engine.screenSize))
            Recalc();
    }

    private void Recalc()
    {
        _screenSize = engine.screenSize;
        _safeArea = engine.device.GetSafeArea(_screenSize);
        var min = _safeArea.min / _screenSize;
        var max = _safeArea.max / _screenSize;
        var isFullHeight = ignoreIosBottom && engine.device.isIos;
        rect.anchorMin = isFullHeight ? min with { Y = 0 } : min;
        rect.anchorMax = isFullHeight ? max with { Y = 1 } : max;
    }
}
