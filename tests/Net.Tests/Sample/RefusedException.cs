/*
 * Signals a refusal under a fixed message, with a number to tell one from another.
 */
using QuarnMobile.Network.Application;

namespace Sample;

public sealed class RefusedException() : BaseProtocolException("Refused")
{
    public int reason;
}
