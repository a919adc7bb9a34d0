/*
 * Marks the possible results of a claim; it declares no members.
 */
namespace Common.GameplayProtocols.Player.AssistantsProgression;

public interface IAppliedReward;
