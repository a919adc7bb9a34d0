/*
 * Signals by its type that progress in the likes event has stopped.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Pve.Events.LikesEvent;

public sealed class ProgressStoppedSoftProtocolExecption : SoftProtocolException;
