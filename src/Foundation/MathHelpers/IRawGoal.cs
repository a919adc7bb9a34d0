/*
 * Memberless marker that lets raw goals share one static type.
 */
namespace QuarnMobile.MathHelpers;

public interface IRawGoal;
