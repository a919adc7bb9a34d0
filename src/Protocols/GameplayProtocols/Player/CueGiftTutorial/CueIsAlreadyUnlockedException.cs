/*
 * Signals by its type alone that a cue was already unlocked.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.CueGiftTutorial;

public sealed class CueIsAlreadyUnlockedException : SoftProtocolException;
