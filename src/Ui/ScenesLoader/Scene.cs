/*
 * Wraps an engine scene found by name and lets it be activated or unloaded. Unloading runs as a
 * process on the given processor, which finishes the returned operation once the engine is done.
 */
using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Processes;

namespace Common.ScenesLoader;

public class Scene(ParallelProcessor parallelProcessor, string sceneName) : IScene
{
    /// <summary>
    /// Looked up once, at construction, so the engine must know the scene by then.
    /// </summary>
    private readonly Orvex.Scene _scene = Engine.current.scenes.Get(sceneName)!;
    private bool _isUnloadRequested;

    public void SetActive()
    {
        ThrowIfUnloadRequested();
        Engine.current.scenes.SetActive(_scene);
    }

    public IAsyncOperation StartUnload()
    {
        ThrowIfUnloadRequested();
        // Set before the process starts, so a second unload or a later activation throws at once.
        _isUnloadRequested = true;
        var operation = new AsyncOperation();
        parallelProcessor.StartProcess(() => UnloadProcess(operation));
        return operation;
    }

    private IEnumerator UnloadProcess(AsyncOperation operation)
    {
        var unload = Engine.current.scenes.Unload(_scene);
        // until the flow has brought a menu back there is nothing to see
        Engine.current.HoldPicture(frames: 3);
        while (!unload.isDone)
            yield return null;
        operation.SetFinished();
    }

    private void ThrowIfUnloadRequested()
    {
        if (_isUnloadRequested)
            throw new Exception("Unload requested");
    }
}
