using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Processes;

namespace Common.ScenesLoader;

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
        operation.SetResult(new Scene(parallelProcessor, sceneName));
    }
}
