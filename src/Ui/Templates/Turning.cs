using System.Numerics;
using Orvex;

namespace Ui.Templates;

/// <summary>Slowly turns its object, like rays behind something won.</summary>
public sealed class Turning : KelvoBehavior
{
    private const float DegreesPerSecond = 4;

    protected override void OnUpdate() => rect.localEulerAngles = new Vector3(0, 0, frame.unscaledTime * DegreesPerSecond % 360);
}
