/*
 * Signals in the players protocol that the cluster is not initialized.
 */
using QuarnMobile.Network.Application;

namespace Common.Players;

public sealed class ClusterNotInitializedException : BaseProtocolException;
