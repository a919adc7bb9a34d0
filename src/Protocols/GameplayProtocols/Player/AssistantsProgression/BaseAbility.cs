/*
 * Describes what an assistant's ability does by subclass, with a shared key in the base. Some
 * abilities carry a float strength, others work by their presence, and WithoutAbility covers an
 * assistant that has none, so no null is needed.
 */
namespace Common.GameplayProtocols.Player.AssistantsProgression;

public abstract class BaseAbility
{
    public required string abilityKey;
}

public sealed class WithoutAbility : BaseAbility;

public sealed class AdditionalPercentVictoryPointsAbility : BaseAbility
{
    public float value;
}

public sealed class NotLosingPercentBetPointsWhenDefeatAbility : BaseAbility
{
    public float value;
}

public sealed class AdditionalPercentVictoryClubPointsAbility : BaseAbility
{
    public float value;
}

public sealed class NotLosingPercentClubPointsWhenDefeatAbility : BaseAbility
{
    public float value;
}

public sealed class SlotLootBoxAccelerationAbility : BaseAbility
{
    public float value;
}

public sealed class AdditionalFreeClubMatchLootBoxAbility : BaseAbility;
