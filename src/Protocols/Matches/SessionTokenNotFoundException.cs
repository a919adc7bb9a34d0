/*
 * Carries no data, so its type alone reports the failure.
 */
using QuarnMobile.Network.Application;

namespace Common.Matches;

public sealed class SessionTokenNotFoundException : BaseProtocolException;
