using Common.AvatarUrlLoader.Data;
using Common.AvatarUrlLoader.Interface;
using Common.AvatarUrlLoader.Logic;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Http.Client;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Processes;

namespace Common.AvatarUrlLoader;

public interface IModel
{
    /// <summary>Everyone who asks for the same address before the picture is there gets the same operation.</summary>
    IAsyncOperation<Sprite> RequestSprite(string url);
}

/// <summary>Downloads avatars and keeps them until the game ends.</summary>
public sealed class AvatarUrlLoader
{
    /// <param name="maxCacheSize">Bytes of pictures in memory after which no more are downloaded.</param>
    public AvatarUrlLoader(IProcessor parallelProcessor, ILogger logger, IHttpClientDriver httpClient, int maxCacheSize)
    {
        var repository = new Repository();
        model = new Model(parallelProcessor, logger, repository, new Loader(repository, httpClient), maxCacheSize);
    }

    public IModel model { get; }
}
