/*
 * Gathers what a registration request tells about the device, the build and the local account.
 */
using Client.LocalAccount;
using Common.PlayerAuthorization;
using Orvex;

namespace Client.Servers.PlayerAuthorization;

public sealed class AccountCreationInfoFactory(Device device, string bundleVersion, int buildNumber, TimeProvider timeProvider, IModel localAccount)
{
    /// <summary>
    /// Read anew on each call, so the offset follows daylight saving and the id and age follow the
    /// current local account.
    /// </summary>
    public AccountCreationInfo Generate() => new()
    {
        platform = device.isIos ? "Ios" : device.isAndroid ? "Android" : "Unknown",
        utcOffset = timeProvider.GetLocalNow().Offset,
        publicPlayerId = localAccount.publicPlayerId,
        buildNumber = buildNumber,
        bundleVersion = bundleVersion,
        age = localAccount.age
    };
}
