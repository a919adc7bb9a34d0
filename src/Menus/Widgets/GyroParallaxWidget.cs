using System.Numerics;
using Client.StaticContainers;
using Orvex;

namespace Client.Ui;

/// <summary>Moves its object with the tilt of the device, so that it seems to lie deeper than the screen.</summary>
public sealed class GyroParallaxWidget : KelvoBehavior
{
    private Vector2 _startPos;

    public Vector2 amplitude { get; set; } = new(24, 12);

    protected override void OnCreated() => _startPos = rect.anchoredPosition;

    protected override void OnEnabled()
    {
        if (GyroscopeContainer.gyroscopeEvents is not { } events)
            return;
        events.onGyroUpdate += Apply;
        Apply();
    }

    protected override void OnDisabled()
    {
        if (GyroscopeContainer.gyroscopeEvents is { } events)
            events.onGyroUpdate -= Apply;
    }

    private void Apply() => rect.anchoredPosition = _startPos + GyroscopeContainer.gyroscopeModel!.parallax * amplitude;
}
