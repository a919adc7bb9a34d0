/*
 * Gives club drops their own condition type, adding nothing to DropCondition.
 */
namespace Common.DataTypes;

public class ClubDropCondition : DropCondition;
