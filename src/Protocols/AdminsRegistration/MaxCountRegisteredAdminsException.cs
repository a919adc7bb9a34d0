/*
 * Signals that the admin limit is reached, by type alone.
 */
using QuarnMobile.Network.Application;

namespace Common.AdminsRegistration;

public sealed class MaxCountRegisteredAdminsException : BaseProtocolException;
