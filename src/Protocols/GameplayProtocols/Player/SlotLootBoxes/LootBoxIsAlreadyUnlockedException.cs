/*
 * Signals, as a soft protocol exception, that a loot box is already unlocked.
 */
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.SlotLootBoxes;

public sealed class LootBoxIsAlreadyUnlockedException : SoftProtocolException;
