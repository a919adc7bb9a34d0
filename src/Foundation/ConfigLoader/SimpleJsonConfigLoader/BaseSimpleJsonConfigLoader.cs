/*
 * Parses one JSON file into a configuration and notes when that was done. The time is stored only
 * after parsing has succeeded, so a failed Load leaves the previous one in place.
 */
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.ConfigLoader.SimpleJsonConfigLoader;

using Serialization = Quarn.Serialization;

/// <summary>Reads a configuration that is one JSON file.</summary>
public abstract class BaseSimpleJsonConfigLoader<T>(IFileSystemDriver fileSystemDriver, string fileName) : IConfigLoader<T>
{
    private DateTime _lastLoadUtc;

    public virtual T Load()
    {
        // Taken before the read, so that a write during the load looks newer than it.
        var startUtc = DateTime.UtcNow;
        // Stands outside the try, so a read error reaches the caller unwrapped.
        var text = fileSystemDriver.LoadText(fileName);
        try
        {
            var config = Serialization.FromJson<T>(text);
            _lastLoadUtc = startUtc;
            return config;
        }
        catch (Exception exception)
        {
            throw new Exception("SimpleJsonConfigLoader: config read error", exception)
            {
                Data = { ["FileName"] = fileName, ["OrigMessage"] = exception.Message }
            };
        }
    }

    public DateTime GetSourceLastUpdateUtc() => fileSystemDriver.GetFileLastWriteUtc(fileName);

    public DateTime GetLastLoadUtc() => _lastLoadUtc;
}
