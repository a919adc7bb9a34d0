using QuarnMobile.Platform.Client;

namespace QuarnMobile.PlatformOrvex.Client;

public sealed class BundleInfoProvider : IBundleInfoProvider
{
    public const string ProductName = "Lamplight";

    public string version => "1.0.0";
    public string identifier => "lamplight";
}
