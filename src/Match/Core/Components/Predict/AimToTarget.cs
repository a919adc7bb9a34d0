/*
 * Holds an optional aim value that Set replaces, or clears when given null.
 */
namespace Common.Core.Components.Predict.AimToTarget;

public interface IModel
{
    bool hasValue { get; }
    float getValue { get; }
}

public interface IController
{
    void Set(float? aimToTarget);
}

public sealed class Component : IModel, IController
{
    private float? _aimToTarget;

    public bool hasValue => _aimToTarget.HasValue;
    /// <summary>
    /// Throws InvalidOperationException while hasValue is false.
    /// </summary>
    public float getValue => _aimToTarget!.Value;

    public void Set(float? aimToTarget) => _aimToTarget = aimToTarget;
}
