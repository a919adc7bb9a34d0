using System.Threading.Tasks;
using Common;
using Desktop;
using LiteNetLib.Layers;
using Orvex;
using QuarnMobile.Http.Client.OrvexWebRequestHttpClientDriver;
using QuarnMobile.PlatformOrvex;

namespace Client.PlatformOrvex;

using Guid = QuarnMobile.Guid.Guid;

/// <summary>What the game runs on, besides the engine with its clock and its chance. It outlives every restart.</summary>
/// <param name="playerFolder">For one of several players on the data folder, who has a device of their own there.</param>
public sealed class Platform(string dataFolder, string? playerFolder = null)
{
    public const string PreferencesFile = "preferences.json";

    private const string DeviceIdKey = "deviceId";

    /// <summary>Hold the login token and the settings. Other windows may share the file.</summary>
    public Preferences preferences { get; } = new(Path.Combine(playerFolder ?? dataFolder, PreferencesFile));

    /// <summary>Asked at every start, for the server may have moved. None if it can't start.</summary>
    public required Func<Task<LocalServerAddress?>> findServer { get; init; }

    /// <summary>Changes the shipped configuration, after the server's address has been put in.</summary>
    public Action<Config>? configure { get; init; }

    public IWeb web { get; init; } = new LoopbackWeb();

    /// <summary>What every datagram passes, for a test to cut the line.</summary>
    public PacketLayerBase? packetLayer { get; init; }

    /// <summary>For a test to take a layer away, or to put in one that fails.</summary>
    public Func<PlatformLayers, PlatformLayers> changeLayers { get; init; } = layers => layers;

    internal PlatformLayers CreateLayers(Engine engine) =>
        changeLayers(DesktopLayers.Create(engine, dataFolder, playerFolder ?? dataFolder) with { web = web });

    /// <summary>A desktop has none of its own, so the first start draws one.</summary>
    internal string GetDeviceId()
    {
        if (!preferences.HasKey(DeviceIdKey))
        {
            preferences.SetString(DeviceIdKey, Guid.Generate());
            preferences.Save();
        }
        return preferences.GetString(DeviceIdKey);
    }
}
