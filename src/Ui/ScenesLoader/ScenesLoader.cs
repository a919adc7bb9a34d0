/*
 * Loads and unloads engine scenes as processes whose end the caller learns from an async
 * operation. Both load methods meet in Load, which starts the process and returns the operation
 * without waiting for the scene; the process polls the engine and then hands over a Scene. That
 * Scene is the handle for unloading, which works the same way and can be requested once.
 */
using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Processes;

namespace Common.ScenesLoader;

public interface IScenesLoader
{
    /// <summary>Takes the place of all loaded scenes.</summary>
    IAsyncOperation<IScene> LoadScene(string sceneName);

    /// <summary>Stands beside the loaded scenes.</summary>
    IAsyncOperation<IScene> LoadSceneAdditive(string sceneName);
}

public class ScenesLoader(ParallelProcessor parallelProcessor) : IScenesLoader
{
    public IAsyncOperation<IScene> LoadScene(string sceneName) => Load(sceneName, false);

    public IAsyncOperation<IScene> LoadSceneAdditive(string sceneName) => Load(sceneName, true);

    private AsyncOperation<Scene> Load(string sceneName, bool isAdditive)
    {
        var operation = new AsyncOperation<Scene>();
        parallelProcessor.StartProcess(() => LoadSceneProcess(sceneName, isAdditive, operation));
        return operation;
    }

    private IEnumerator LoadSceneProcess(string sceneName, bool isAdditive, AsyncOperation<Scene> operation)
    {
        var load = Engine.current.scenes.Load(sceneName, isAdditive);
        while (!load.isDone)
            yield return null;
        // Only now can the Scene be made, because it looks the loaded scene up by name as it is
        // constructed.
        operation.SetResult(new Scene(parallelProcessor, sceneName));
    }
}

public interface IScene
{
    IAsyncOperation StartUnload();
}

public class Scene(ParallelProcessor parallelProcessor, string sceneName) : IScene
{
    /// <summary>
    /// Found once, when the handle is made, so the scene must be loaded by then.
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
        // Set before the process starts and never cleared, so a second StartUnload or a later
        // SetActive throws even while the unload is still running.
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
