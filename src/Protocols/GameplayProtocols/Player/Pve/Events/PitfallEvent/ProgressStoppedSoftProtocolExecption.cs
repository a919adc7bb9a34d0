/*
 * Signals by its type that progress in the pitfall event has stopped.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;

public sealed class ProgressStoppedSoftProtocolExecption : SoftProtocolException;
