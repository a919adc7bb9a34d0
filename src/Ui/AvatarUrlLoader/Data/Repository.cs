using Orvex;
using QuarnMobile.AsyncOperation;

namespace Common.AvatarUrlLoader.Data;

/// <summary>Pictures that were loaded and those under way, by their addresses.</summary>
public sealed class Repository
{
    private readonly Dictionary<string, Sprite> _sprites = [];
    private readonly Dictionary<string, IAsyncOperation<Sprite>> _operations = [];

    /// <summary>In bytes, counting the pictures as they are in memory.</summary>
    public long cacheSize { get; private set; }

    public Sprite? FindSprite(string url) => _sprites.GetValueOrDefault(url);

    public IAsyncOperation<Sprite>? FindOperation(string url) => _operations.GetValueOrDefault(url);

    public void AddSprite(string url, Sprite sprite) => _sprites.Add(url, sprite);

    public void AddOperation(string url, IAsyncOperation<Sprite> operation) => _operations.Add(url, operation);

    public void RemoveOperation(string url) => _operations.Remove(url);

    public void AddCacheSize(long delta) => cacheSize += delta;
}
