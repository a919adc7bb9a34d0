/*
 * Carries no data of its own, so handlers recognise it by type.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.FirstLootBoxOpenTutorial;

public sealed class LootBoxIsAlreadyUnlockedException : SoftProtocolException;
