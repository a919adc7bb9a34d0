/*
 * Memberless marker that lets raw deltas share one static type.
 */
namespace QuarnMobile.MathHelpers;

public interface IRawDelta;
