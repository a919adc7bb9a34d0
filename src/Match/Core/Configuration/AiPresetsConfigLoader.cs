/*
 * Loads the AI presets from the engine's resources by a fixed path and throws rather than return
 * null.
 */
using Orvex;

namespace Common.Matchmaking.Configs.AiConfig;

public sealed class AiPresetsConfigLoader
{
    private const string Path = "AiPresetsConfig";

    public AiPresetsConfig Load() => Engine.current.resources.Load<AiPresetsConfig>(Path)
        ?? throw new InvalidOperationException("AiPresetsConfig not found");
}
