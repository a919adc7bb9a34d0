namespace Common.Players;

/// <summary>The device and the program that a player plays with.</summary>
public sealed class ClientInfo
{
    public required string bundleVersion;
    public required string deviceModel;
    public required string deviceOs;
    public required string deviceId;

    /// <summary>None when the device limits the tracking of ads.</summary>
    public string? advertisingId;

    public required string language;
    public bool isPc;
}
