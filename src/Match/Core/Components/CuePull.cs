/*
 * Holds how far the cue is pulled and the forces that go with it. Set takes the four values
 * together, computed by the caller, and raises one event after the last is stored, so handlers
 * never see a mixed set.
 */
using Quelnum;

namespace Common.Core.Components.CuePull;

public interface IModel
{
    /// <summary>Pulled far enough to strike.</summary>
    bool isValidPullValue { get; }
    quelnum force { get; }
    quelnum rawForce { get; }
    float cuePullValue { get; }
    quelnum forceNorm { get; }
}

public interface IController
{
    void Set(float cuePullValue, quelnum forceNorm, quelnum force, quelnum rawForce);
}

public interface IEvents
{
    event Action? onCuePullChanged;
}

public sealed class Component(float cuePullValue, quelnum forceNorm, quelnum force, quelnum rawForce)
    : IModel, IController, IEvents
{
    /// <summary>
    /// Pulls up to and including this value do not count: 0.02 is refused, 0.05 is accepted.
    /// </summary>
    private const float MinNormalizedCuePull = 0.02f;

    public event Action? onCuePullChanged;

    /// <summary>
    /// Reads the property, not the constructor's parameter, so it follows each Set.
    /// </summary>
    public bool isValidPullValue => cuePullValue > MinNormalizedCuePull;
    public float cuePullValue { get; private set; } = cuePullValue;
    public quelnum forceNorm { get; private set; } = forceNorm;
    public quelnum force { get; private set; } = force;
    public quelnum rawForce { get; private set; } = rawForce;

    public void Set(float cuePullValue, quelnum forceNorm, quelnum force, quelnum rawForce)
    {
        this.cuePullValue = cuePullValue;
        this.forceNorm = forceNorm;
        this.force = force;
        this.rawForce = rawForce;
        onCuePullChanged?.Invoke();
    }
}
