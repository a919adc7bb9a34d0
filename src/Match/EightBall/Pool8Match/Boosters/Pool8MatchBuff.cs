/*
 * Is the element type of the buff list in Pool8MatchCoreParametersBooster.
 */
namespace Common.Core.Pool8Match.Boosters;

public sealed class Pool8MatchBuff;
