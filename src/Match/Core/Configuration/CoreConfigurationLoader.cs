/*
 * Loads the match configuration from the engine's resources, throws rather than return null, and
 * keeps no reference to it.
 */
using Orvex;

namespace Common.Core.Configuration;

public sealed class CoreConfigurationLoader
{
    private const string Path = "CoreConfiguration";

    public CoreConfiguration Load() => Engine.current.resources.Load<CoreConfiguration>(Path)
        ?? throw new InvalidOperationException("configuration not found");
}
