using Orvex;
using QuarnMobile.TrackWell;

namespace Client.Services.TrackWell;

/// <summary>Only Android tells an uninstall by a push message that finds nobody.</summary>
public sealed class UninstallTokenProvider(QuarnMobile.Pushmetry.CloudMessaging.IModel cloudMessaging, Device device) : IUninstallTokenProvider
{
    public bool IsTokenReceived() => device.isAndroid && cloudMessaging.tokenReceived;

    public string? GetToken() => device.isAndroid ? cloudMessaging.token : null;
}
