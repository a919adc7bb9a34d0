using Common.Core.Common.Ui.Utilities;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Core.Players;

/// <summary>Lets a player's plate step back while it's not their turn.</summary>
public sealed class TurnFading : LockableWidget
{
    private const float Seconds = .24f;
    private const float LockedAlpha = .65f;

    private CanvasGroup _group = null!;

    protected override void OnCreated() => _group = GetOrAdd<CanvasGroup>();

    protected override void OnUpdate()
    {
        var step = (1 - LockedAlpha) * frame.unscaledDeltaTime / Seconds;
        _group.alpha = Floats.Clamp(_group.alpha + (isLocked ? -step : step), LockedAlpha, 1);
    }

    /// <summary>The plate keeps its colours.</summary>
    protected override void RefreshViewLockedState() { }
}
