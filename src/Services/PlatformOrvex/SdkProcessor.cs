using System.Collections;
using Orvex;
using QuarnMobile.ErrorsHandling;
using QuarnMobile.Processes;

namespace QuarnMobile.PlatformOrvex;

/// <summary>Ticks once a frame, whatever scene is loaded.</summary>
internal sealed class Clock : KelvoBehavior
{
    public event Action? onTick;

    public static Clock Create(string name) => Lasting.Create<Clock>(name);

    protected override void OnUpdate() => onTick?.Invoke();
}

internal static class Lasting
{
    /// <summary>A component on an object of its own that survives a restart.</summary>
    public static T Create<T>(string name) where T : Component, new()
    {
        var sceneObject = new SceneObject(name);
        sceneObject.engine.scenes.Keep(sceneObject);
        return sceneObject.AddComponent<T>();
    }
}

/// <summary>Runs the processes of an outside service apart from the game's: they go on over a restart, and their failures cause none.</summary>
internal sealed class SdkProcessor : IProcessor, IDefaultExceptionHandler
{
    private readonly Clock _clock;
    private readonly ParallelProcessor _parallelProcessor;

    public SdkProcessor(string clockName, IExceptionsFilter? exceptionsFilter = null)
    {
        var processorDriver = new ProcessorDriver();
        _parallelProcessor = new ParallelProcessor(processorDriver, this);
        _clock = Clock.Create(clockName);
        _clock.onTick += processorDriver.Update;
        errorsRepository = new ErrorsRepository(_clock.frame.clock, exceptionsFilter);
    }

    public ErrorsRepository errorsRepository { get; }
    public DateTime utcNow => _clock.frame.utcNow;

    public IProcessHandler StartProcess(Func<IEnumerator> enumeratorFunc, Action<Exception>? onException = null) =>
        _parallelProcessor.StartProcess(enumeratorFunc, onException);

    /// <summary>By the wall clock, so pauses count.</summary>
    public IEnumerator Wait(TimeSpan duration, Func<bool>? until = null)
    {
        var end = utcNow + duration;
        while (utcNow < end && until?.Invoke() != true)
            yield return null;
    }

    public void OnException(Exception exception) => errorsRepository.AddException(exception);
}
