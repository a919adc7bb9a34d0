using System.Diagnostics.CodeAnalysis;
using Orvex;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>A number on its way from one value to another. What drives it says how far it has come.</summary>
public abstract class BaseCounterAnimationWidget : KelvoBehavior
{
    /// <summary>A new way begins.</summary>
    [SuppressMessage("Style", "IDE1006")]
    public event Action? OnFilled;

    public long valueFrom { get; private set; }
    public long valueTo { get; private set; }

    /// <summary>The new way has not been shown yet.</summary>
    public bool needForceRefresh { get; private set; }

    public virtual void PrepareAnimation(long valueFrom, long valueTo)
    {
        (this.valueFrom, this.valueTo) = (valueFrom, valueTo);
        needForceRefresh = true;
        OnFilled?.Invoke();
    }

    /// <summary>Shows the value at a part of the way, from 0 to 1.</summary>
    public void SetProgress(float t)
    {
        OnValueChanged((long)(valueFrom + Math.Clamp(t, 0d, 1d) * (valueTo - valueFrom)), t);
        needForceRefresh = false;
    }

    protected abstract void OnValueChanged(long value, float t);
}
