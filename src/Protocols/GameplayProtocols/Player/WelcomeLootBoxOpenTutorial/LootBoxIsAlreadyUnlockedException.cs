/*
 * Adds no data to the soft error; its type is the message.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.WelcomeLootBoxOpenTutorial;

public sealed class LootBoxIsAlreadyUnlockedException : SoftProtocolException;
