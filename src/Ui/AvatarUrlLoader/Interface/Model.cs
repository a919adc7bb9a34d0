/*
 * Hands out avatar pictures by address: one in the repository is the result at once, one under way
 * is shared through its pending operation, and otherwise a process is started to load it. The
 * loader leaves the picture in the repository, where the process picks it up to complete the
 * operation.
 */
using System.Collections;
using Common.AvatarUrlLoader.Data;
using Common.AvatarUrlLoader.Logic;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Processes;

namespace Common.AvatarUrlLoader.Interface;

public sealed class Model(IProcessor parallelProcessor, ILogger logger, Repository repository, Loader loader, long maxCacheSize) : IModel
{
    public IAsyncOperation<Sprite> RequestSprite(string url)
    {
        var operation = new AsyncOperation<Sprite>();
        if (repository.FindSprite(url) is { } sprite)
            operation.SetResult(sprite);
        else if (repository.FindOperation(url) is { } pending)
            return pending;
        else
            parallelProcessor.StartProcess(() => LoadProcess(url, operation), OnException);
        return operation;

        // nothing stays behind, so the next request tries again
        void OnException(Exception exception)
        {
            operation.SetException(exception);
            repository.RemoveOperation(url);
            logger.Log(Severity.Warning, new LogData(exception, "Avatar url loader failed"));
        }
    }

    private IEnumerator LoadProcess(string url, AsyncOperation<Sprite> operation)
    {
        // Checked before the download, as a picture's size is known only once it is decoded; the
        // total can therefore end above the limit.
        if (repository.cacheSize >= maxCacheSize)
            throw new Exception("Url avatars cache size limit reached");
        repository.AddOperation(url, operation);
        yield return loader.Load(url);
        // By now the repository has the picture, so requests made after the operation is removed
        // still find it.
        operation.SetResult(repository.FindSprite(url) ?? throw new Exception("No sprite for url"));
        repository.RemoveOperation(url);
    }
}
