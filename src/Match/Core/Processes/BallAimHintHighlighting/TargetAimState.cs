using Common.Core.Common.Api;
using Common.Core.Components.Predict.AimToTarget;

namespace Common.Core.Processes.BallAimHintHighlighting;

/// <summary>Changes only when the aim has stayed on or off a ball for a while.</summary>
public sealed class TargetAimState(float aimGainTime, float aimLoseTime, IModel predictAimToTargetModel, IExternalTimer externalTimer)
    : ITargetAimState
{
    private bool _isRawAiming;
    private DateTime _changeTime;

    public event Action<bool>? onAimingChanged;

    public bool isAiming { get; private set; }

    public void Tick()
    {
        if (_isRawAiming != predictAimToTargetModel.hasValue)
        {
            _isRawAiming = predictAimToTargetModel.hasValue;
            _changeTime = externalTimer.utcNow.AddSeconds(_isRawAiming ? aimGainTime : aimLoseTime);
        }
        if (_isRawAiming == isAiming || externalTimer.utcNow <= _changeTime)
            return;
        isAiming = _isRawAiming;
        onAimingChanged?.Invoke(isAiming);
    }
}
