using Client.LocalAccount;
using Common.PlayerAuthorization;

namespace Client.Servers.PlayerAuthorization;

public sealed class AccountCreationInfoFactory(string bundleVersion, int buildNumber, TimeProvider timeProvider, IModel localAccount)
{
    public AccountCreationInfo Generate() => new()
    {
        platform = OperatingSystem.IsIOS() ? "Ios" : OperatingSystem.IsAndroid() ? "Android" : "Unknown",
        utcOffset = timeProvider.GetLocalNow().Offset,
        publicPlayerId = localAccount.publicPlayerId,
        buildNumber = buildNumber,
        bundleVersion = bundleVersion,
        age = localAccount.age
    };
}
