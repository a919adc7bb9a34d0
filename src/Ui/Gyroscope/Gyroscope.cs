using System.Collections;
using System.Numerics;
using QuarnMobile.Processes;

namespace QuarnMobile.Gyroscope;

public interface IModel
{
    /// <summary>How the device is tilted, each way from -1 to 1.</summary>
    Vector2 parallax { get; }
}

public interface IEvents
{
    event Action? onGyroUpdate;
}

/// <summary>Follows the tilt of the device, for backgrounds that lie deep behind the screen.</summary>
public sealed class Gyroscope : IModel, IEvents
{
    private readonly Core.Gyroscope _gyroscope = new();
    private readonly IProcessHandler _lifecycleProcessHandler;

    public Gyroscope(ParallelProcessor parallelProcessor)
    {
        _gyroscope.onGyroUpdateInternal += OnUpdate;
        _lifecycleProcessHandler = parallelProcessor.StartProcess(GyroscopeLifecycle);
    }

    public event Action? onGyroUpdate;

    public Vector2 parallax => _gyroscope.parallax;

    public void Deinitialize()
    {
        _lifecycleProcessHandler.Interrupt();
        _gyroscope.onGyroUpdateInternal -= OnUpdate;
    }

    private IEnumerator GyroscopeLifecycle()
    {
        while (true)
        {
            _gyroscope.Update();
            yield return null;
        }
    }

    private void OnUpdate() => onGyroUpdate?.Invoke();
}
