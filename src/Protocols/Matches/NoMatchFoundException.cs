/*
 * Carries no data; callers recognise the failure by its type.
 */
using QuarnMobile.Network.Application;

namespace Common.Matches;

public sealed class NoMatchFoundException : BaseProtocolException;
