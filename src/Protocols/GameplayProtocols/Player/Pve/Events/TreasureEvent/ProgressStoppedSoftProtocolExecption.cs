/*
 * Signals by its type that progress in the treasure event has stopped.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;

public sealed class ProgressStoppedSoftProtocolExecption : SoftProtocolException;
