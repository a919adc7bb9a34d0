using Orvex;
using QuarnMobile.Platform.Client;

namespace QuarnMobile.PlatformOrvex.Client;

public sealed class Clipboard(Device device) : IClipboard
{
    public void CopyToClipboard(string text) => device.clipboard = text;
}
