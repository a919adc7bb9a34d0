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
    private readonly IProcessor _parallelProcessor = parallelProcessor;
    private readonly ILogger _logger = logger;
    private readonly Repository _repository = repository;
    private readonly Loader _loader = loader;
    private readonly long _maxCacheSize = maxCacheSize;

    public IAsyncOperation<Sprite> RequestSprite(string url)
    {
        var operation = new AsyncOperation<Sprite>();
        if (_repository.FindSprite(url) is { } sprite)
            operation.SetResult(sprite);
        else if (_repository.FindOperation(url) is { } pending)
            return pending;
        else
            _parallelProcessor.StartProcess(() => LoadProcess(url, operation), OnException);
        return operation;

        // nothing stays behind, so the next request tries again
        void OnException(Exception exception)
        {
            operation.SetException(exception);
            _repository.RemoveOperation(url);
            _logger.Log(Severity.Warning, new LogData(exception, "Avatar url loader failed"));
        }
    }

    private IEnumerator LoadProcess(string url, AsyncOperation<Sprite> operation)
    {
        if (_repository.cacheSize >= _maxCacheSize)
            throw new Exception("Url avatars cache size limit reached");
        _repository.AddOperation(url, operation);
        yield return _loader.Load(url);
        operation.SetResult(_repository.FindSprite(url) ?? throw new Exception("No sprite for url"));
        _repository.RemoveOperation(url);
    }
}
